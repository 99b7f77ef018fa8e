/*
 * Lays out the climate screen: the dial above, the scale and option keys below, the device and
 * power keys in the drawer. `TemperatureControl` calls `useAirConditioner` once and spreads the
 * result over its parts, so they show the same unit and share one gate against hasty presses. The
 * device and option keys only open `TemperatureModal`, which reads the unit from the store by
 * itself, and what is chosen there returns to this screen through the store.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { getHighlightColor } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { isIpad } from '#/core/utils/device-tests';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import { ControlDrawer } from '#/room-control/ControlDrawer';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { type KeyFace, KeyIcon } from '#/widgets/icons/KeyIcon';
import { TvButton } from '#/widgets/TvButton';
import { type AirConditioner, type OptionVerb, optionsOf, useAirConditioner } from './air-conditioner';
import { useClimateColors } from './climate-colors';
import { ScaleChoice } from './ScaleChoice';
import { SetpointDial } from './SetpointDial';
import { styles } from './TemperatureControl.styles';

/**
 * Brand styles stand last in the style arrays below, so they win over the usual ones.
 */
const brand = typography.style.temperatureControl;

/** Chooses the unit, where the room has several, and switches it. */
function UnitKeys({ unit, isOn, togglePower }: AirConditioner) {
  // A missing list counts as no units. One unit leaves nothing to choose, and from two on the key
  // appears.
  const hasChoice = useAppSelector(({ hub }) => (hub.hvacs?.length ?? 0) > 1);
  const highlight = useAppSelector(({ property }) => getHighlightColor(property.presets));
  // Both keys share this look. `||` lets an empty brand colour fall back to white as well as a
  // missing one.
  const look = {
    width: metrics.isTablet ? 48 : 40,
    iconSize: 50,
    iconColor: typography.style.tvPowerIconColor.color || color.white,
    borderColor: 'transparent',
  };
  // The labels include the unit's name and whether it is on, which otherwise only the colour of
  // the power key would tell.
  return (
    <>
      {hasChoice && (
        <TvButton
          {...look}
          aria-label={`${translate('DEVICE')}, ${unit?.label ?? ''}`}
          icon="thermometer-full"
          bgIconColor="#aaaaaa"
          onPress={() => navigate('TemperatureModal', { modalType: 'SELECT_DEVICES', modalTitle: 'Device' })}
        />
      )}
      <TvButton
        {...look}
        aria-label={`${translate('POWER')}, ${translate(isOn ? 'ON' : 'OFF')}`}
        icon="power-off"
        bgIconColor={isOn ? color.hubConnected : color.hubOffline}
        animatedPressColor={highlight}
        onPress={togglePower}
      />
    </>
  );
}

type BrandIcon = typeof brand.modeButton;

/** A brand may have an icon of its own, or none. */
function faceOf(own: BrandIcon, usual: KeyFace): KeyFace | undefined {
  // Without an `iconType` the brand has no say and the usual face stays. With a type but no
  // picture or icon to go with it the result is undefined, and the key shows just its text.
  if (!own?.iconType) return usual;
  if (own.iconType === 'image') return own.image ? { iconType: 'Image', icon: own.image } : undefined;
  return own.icon ? { icon: own.icon } : undefined;
}

/**
 * Built once when the module loads. `verb` picks the options and becomes the `modalType` of the
 * sheet, so it must be a key of `OPTIONS`. The sheet puts `title` in capitals to translate it:
 * `Mode` is looked up as `MODE`.
 */
const OPTION_KEYS: { verb: OptionVerb; title: string; face?: KeyFace; tint?: string }[] = [
  { verb: 'MODE', title: 'Mode', face: faceOf(brand.modeButton, { icon: 'th-large' }), tint: brand.modeButton?.color },
  { verb: 'ECO', title: 'Eco', face: { icon: 'leaf' } },
  {
    verb: 'FAN',
    title: 'Fan',
    face: faceOf(brand.fanButton, { iconType: 'Image', icon: imageRegistry.fan }),
    tint: brand.fanButton?.color,
  },
];

/** Opens a sheet for each thing that the unit lets one choose. */
function OptionKeys({ unit }: AirConditioner) {
  const colors = useClimateColors();
  // A key is left out when the unit lists no option with a command for it. A config with `modes`
  // but no `fanspeeds` gets MODE and no FAN, and without a unit no key is shown.
  return (
    <View style={styles.options}>
      {OPTION_KEYS.filter(({ verb }) => optionsOf(unit?.config, verb).length > 0).map(({ verb, title, face, tint }) => (
        <TouchableOpacity
          key={verb}
          role="button"
          onPress={() => navigate('TemperatureModal', { modalType: verb, modalTitle: title })}
          style={styles.option}
        >
          {face && <KeyIcon {...face} size={metrics.isTablet ? 44 : 32} iconColor={tint || colors.panelText} />}
          <AppText color={colors.panelText} style={[styles.optionName, brand.textModeStyle]}>
            {verb}
          </AppText>
        </TouchableOpacity>
      ))}
    </View>
  );
}

/** One air conditioner of the room: how warm it is to be, and how it does it. */
export function TemperatureControl({ navigation }: DrawerProps) {
  // Called here and not in the parts, since each call would make a gate of its own and two quick
  // presses on different keys could then both go out.
  const conditioner = useAirConditioner();
  const colors = useClimateColors();
  // The scale choice goes when the unit hides its figures. While there is no unit the choice is
  // shown, but a press on it sends nothing, because the hook's `press` needs a unit.
  return (
    <ControlDrawer title={translate('TEMPERATURE')} navigation={navigation} keys={<UnitKeys {...conditioner} />}>
      <ScrollView bounces={false} contentContainerStyle={styles.page} style={{ backgroundColor: colors.panel }}>
        <View style={styles.upper}>
          <SetpointDial {...conditioner} />
        </View>
        <View style={[styles.lower, brand.bgBottom]}>
          {!conditioner.unit?.config.hidden_temperature_unit && (
            <>
              <ScaleChoice {...conditioner} width={isIpad() ? '67%' : '55%'} colors={colors} />
              <View style={[styles.divider, { backgroundColor: colors.panelText }]} />
            </>
          )}
          <OptionKeys {...conditioner} />
        </View>
      </ScrollView>
    </ControlDrawer>
  );
}
