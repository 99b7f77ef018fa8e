/*
 * Lets a guest send a TV lift up, down or to reset, one order at a time. A press goes through
 * move(), which sends the TVLIFT command and sets isMoving; while that is set, further orders are
 * ignored, the keys are dimmed and the spinner is on. An effect clears it after a fixed time, so
 * the end of the ride is judged by the clock and not by a report from the room.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#/core/state/store';
import { sendCommand } from '#/hub/send-command';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import { metrics } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { TvButton } from '#/widgets/TvButton';
import { remoteColors } from './remotes/looks';
import { styles } from './TvModals.styles';
import { useCardSize } from './use-card-size';

/** Milliseconds that the lift takes. */
const RIDE = 20_000;

/** Brings the screen up, and down again. */
export function TvLiftModal({ navigation, route }: ScreenProps<'TvLiftModal'>) {
  const { tvId = '', label } = route.params ?? {};
  // The result is compared field by field, so a new object with the same colours causes no render.
  const colors = useAppSelector(remoteColors, shallowEqual);
  const [isMoving, setMoving] = useState(false);

  useEffect(() => {
    if (!isMoving) return;
    // setTimeout hands its third argument to the callback, so this calls setMoving(false) after 20
    // seconds. The cleanup stops the timer when the card closes earlier.
    const timer = setTimeout(setMoving, RIDE, false);
    return () => clearTimeout(timer);
  }, [isMoving]);

  function move(way: 'UP' | 'DOWN' | 'RESET') {
    // The arrows get no disabled flag, only the dimmed view around them, so this check is what
    // stops a second order from them.
    if (isMoving) return;
    sendCommand('TVLIFT', tvId, way);
    setMoving(true);
  }

  const arrow = (way: 'UP' | 'DOWN', name: TranslationKey, icon: Picture) => (
    <TvButton
      aria-label={translate(name)}
      width={metrics.icons.medium * 2}
      iconType="Image"
      icon={icon}
      iconSize={metrics.icons.large}
      bgIconColor={colors.button}
      borderColor="transparent"
      onPress={() => move(way)}
    />
  );
  const button = {
    preset: buttonStylePreset(),
    size: '80%',
    bgColor: colors.primary,
    textStyle: theme.title.medium,
  } as const;
  const title = translate('TV_LIFT').toUpperCase();

  // With a label the title reads 'TV LIFT - Study', without one just 'TV LIFT'.
  return (
    <ModalCard isFirm title={label ? `${title} - ${label}` : title} onClose={navigation.goBack} {...useCardSize()}>
      <View style={styles.list}>
        <AppText preset="INSTRUCTION" style={styles.instruction}>
          THANK_YOU_TV_LIFT
        </AppText>
        <View aria-disabled={isMoving} style={[styles.lift, isMoving && styles.waiting]}>
          {arrow('UP', 'TV_UP', imageRegistry.ruvelTvremoteUp)}
          <View style={styles.busy}>
            <TaActivityIndicator show={isMoving} color={colors.primary} />
          </View>
          {arrow('DOWN', 'TV_DOWN', imageRegistry.ruvelTvremoteDown)}
        </View>
        <AppButton
          {...button}
          label="RESET"
          disabled={isMoving}
          style={isMoving && styles.waiting}
          onPress={() => move('RESET')}
        />
        <AppButton {...button} label="CANCEL" onPress={navigation.goBack} />
      </View>
    </ModalCard>
  );
}
