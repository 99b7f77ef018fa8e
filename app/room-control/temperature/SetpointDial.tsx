/*
 * Passes what `useAirConditioner` returns on to the dial and puts the unit's name above it. A
 * press on the name calls `ask`, which sends a `QUERY`.
 */
import { translate } from '#/i18n/translate';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import type { AirConditioner } from './air-conditioner';
import { useClimateColors } from './climate-colors';
import { readout } from './setpoint';
import { styles } from './TemperatureControl.styles';
import { TemperatureDial, useDialSize } from './TemperatureDial';

const brand = typography.style.temperatureControl;

/** The dial around what an air conditioner is set to. */
export function SetpointDial({ unit, limits, setpoint, mode, shownScale, ask, step, turnTo }: AirConditioner) {
  const colors = useClimateColors();
  // Without a unit this is false, so the figures and arrows are shown.
  const isBare = Boolean(unit?.config.hidden_temperature_unit);

  // `useDialSize` is a hook called inside the style, so the heading must not become conditional.
  // The dial works in the unit's own scale, and only `readout` is told which scale is shown.
  return (
    <>
      <AppText
        noTranslate
        role="heading"
        numberLines={1}
        color={colors.text}
        style={[styles.unit, { fontSize: useDialSize() / 10 }, brand.textTitle]}
        onPress={ask}
      >
        {unit?.label ?? 'AC'}
      </AppText>
      <TemperatureDial
        limits={limits}
        value={setpoint}
        readout={(shown) => readout(shown, limits.scale, shownScale)}
        caption={[mode, translate('SET_TO')].filter(Boolean).join(' ')}
        hint={isBare ? 'SLIDE_THE_DIAL_HIDE_ARROW' : 'SLIDE_THE_DIAL'}
        colors={colors}
        isBare={isBare}
        step={step}
        turnTo={turnTo}
      />
    </>
  );
}
