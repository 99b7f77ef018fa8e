/*
 * Names the hotel and room that a locked tablet belongs to, and sounds a looped alarm until the
 * right code is entered. The button opens UnlockModal and hands it the function that ends the
 * alarm. The modal then clears the lock in the store, and this screen, which watches lockDevice,
 * replaces the navigation and asks for a launch. As long as it is mounted it also keeps AppIsLock
 * set.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { metaInfoActions } from '#/core/meta-info-slice';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { deepReplace, navigate } from '#/navigation/navigation-service';
import { turnUpVolume } from '#/platform/sound/media-volume';
import { openSound } from '#/platform/sound/player';
import alarm from '#/sounds/alarm.wav';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { styles } from './LocateDevice.styles';

/** Sounds from the moment that the screen opens, where it can be heard at all; the answer ends it. */
function useAlarm() {
  const [isSounding, setSounding] = useState(true);
  useEffect(() => {
    // After the answer the effect runs again: the cleanup of the run before closes the sound, and
    // this return keeps a new one from being opened.
    if (!isSounding) return;
    const sound = openSound(alarm, { isLooped: true });
    // A failure here, or in opening the sound, is swallowed, so the screen still shows its
    // message, only in silence.
    turnUpVolume().catch(() => {});
    sound.then(
      ({ play }) => play(),
      () => {},
    );
    // Closing goes through the same promise as playing, so a sound that is still being opened when
    // the screen leaves is closed once it is there. The play handler was attached first and
    // therefore runs first.
    return () => {
      sound.then(
        ({ close }) => close(),
        () => {},
      );
    };
  }, [isSounding]);
  return () => setSounding(false);
}

/** Its plus sign stands in front also between Arabic words. */
const asNumber = (phone: string) => `\u2066${phone}\u2069`;

/** A tablet that was reported lost says whose it is, loudly, and nothing else. */
export function LocateDevice() {
  const dispatch = useAppDispatch();
  const isLocked = useAppSelector(({ metaInfo }) => metaInfo.lockDevice);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // Only null or undefined moves on to the next source, so an empty room_number is kept as it is.
  const room = useAppSelector(
    ({ metaInfo }) => metaInfo.fixedDeviceInfo?.room_number ?? metaInfo.fixedDeviceRoomNumber ?? '',
  );
  const { name = '', phone_number = '' } = useAppSelector(({ property }) => property.info) ?? {};
  const buttonStyle = useAppSelector(buttonStylePreset);
  const stopAlarm = useAlarm();

  useEffect(() => {
    dispatch(metaInfoActions.AppIsLock(true));
    return () => {
      dispatch(metaInfoActions.AppIsLock(false));
    };
  }, [dispatch]);

  useEffect(() => {
    // This runs at mount too, so a tablet that is no longer locked by then leaves the screen at
    // once.
    if (isLocked) return;
    // Where the room has changed hands meanwhile, no lobby lies beneath.
    deepReplace('MainLobby');
    dispatch(metaInfoActions.requestMobileLaunch());
  }, [isLocked, dispatch]);

  const line = { preset: 'LOCATE_DEVICE_SUBTITLE', noTranslate: true, style: styles.text } as const;
  return (
    <View style={styles.screen}>
      <StatusBarStyle screenName="locate-device" barStyle="Hidden" />
      <Icon name="lock" size={isLandscape ? metrics.icons.xl : metrics.icons.large * 2} color={color.white} />
      <AppText preset="LOCATE_DEVICE_TITLE" role="heading" style={styles.text}>
        THIS_DEVICE_LOST
      </AppText>
      <AppText {...line}>
        {`${translate('THIS_DEVICE_ASSOCIATED')}${name}, ${translate('ROOM').toLowerCase()} ${room}.`}
      </AppText>
      <AppText {...line}>{translate('FOR_SECURITY_REASON_PLS_CONTACT')}</AppText>
      <AppText {...line}>
        {`${translate('PLEASE_CALL_ASSISTANCE')} ${asNumber(phone_number)} ${translate('ANY_ASSISTANCE')}`}
      </AppText>
      <View style={[styles.button, { paddingHorizontal: isLandscape ? '10%' : '20%' }]}>
        <AppButton
          label="UNLOCK"
          uppercase
          fontWeightText="600"
          preset={buttonStyle}
          size="100%"
          bgColor={color.charcoal}
          onPress={() => navigate('UnlockModal', { unlockComplete: stopAlarm })}
        />
      </View>
    </View>
  );
}
