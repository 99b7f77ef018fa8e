/*
 * Shows either the camera with a scan frame, or a button that starts it again after a refusal or a
 * rest. Reads pass through `read`, which drops those that come too soon, before they reach
 * `onRead`. The parent owns `isBusy` and `isResting`; the camera's side and the refusal are kept
 * here.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getPresetByKey } from '#/core/presets';
import { useScreenFocused } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';
import { CodeScanner } from '#/platform/pictures/code-scanner';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { Icon } from '#/widgets/icons/Icon';
import { AppButton } from './AppButton';
import { AppText } from './AppText';
import { BusyLayer } from './BusyLayer';
import { styles } from './ScannerPage.styles';
import { StatusBarStyle } from './StatusBarStyle';
import { TopBar } from './top-bar/TopBar';

/** A code stays in view for a while: it is read again only after so many milliseconds. */
const PAUSE = 5000;

interface Props {
  /** Shown as it is. */
  title: string;
  navigation: Navigation;
  isBusy: boolean;
  /** The camera is off until somebody wants to scan once more. */
  isResting?: boolean;
  /**
   * Has to lead the parent to clear `isResting`, or the button stays in place of the camera.
   */
  onWake?: () => void;
  onRead: (text: string) => void;
}

/** Reads QR codes with the camera. */
export function ScannerPage({ title, navigation, isBusy, isResting, onWake, onRead }: Props) {
  const [camera, setCamera] = useState<'back' | 'front'>('back');
  const [isRefused, setRefused] = useState(false);
  // The scanner is mounted only while this screen has the focus.
  const isInFront = useScreenFocused();
  // A ref, since a read needs no new render. Minus infinity lets the first read through at once.
  const readAt = useRef(Number.NEGATIVE_INFINITY);
  // The hotel's presets replace the brand's as a whole; a key missing there isn't looked up in the
  // brand's.
  const presets = useAppSelector(({ property, brand }) => property.presets ?? brand.presets);
  const tint = (key: string) => getPresetByKey(presets, null, key, color.primary);

  function read(text: string) {
    const now = Date.now();
    // After a read at 0, one at 3000 is dropped and one at 5000 passes. A dropped read doesn't
    // lengthen the pause, and a different code is held back too.
    if (now - readAt.current < PAUSE) return;
    readAt.current = now;
    onRead(text);
  }

  // Clearing the refusal mounts the scanner again, which gives the camera another try.
  function turnOn() {
    setRefused(false);
    onWake?.();
  }

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.screen}>
      <StatusBarStyle screenName="qr" backgroundColor={color.black} />
      <TopBar
        title={title}
        resourceType="Brand"
        primaryColor={tint('app_top_nav_bg_color')}
        icons={['select-camera']}
        onRightPress={() => setCamera(camera === 'back' ? 'front' : 'back')}
        navigation={navigation}
      />
      <View style={styles.page}>
        {isRefused || isResting ? (
          <>
            {isRefused && <AppText style={styles.reason}>SCANNING_NEEDS_CAMERA</AppText>}
            <AppButton
              preset={buttonStylePreset()}
              label="SCAN"
              uppercase
              size="50%"
              bgColor={tint('app_brand_color_primary')}
              onPress={turnOn}
            />
          </>
        ) : (
          <>
            {isInFront && <CodeScanner camera={camera} onRead={read} onRefused={() => setRefused(true)} />}
            <Icon type="ion-icon" name="scan-outline" size={getScreenWidth() / 2} color={color.white50Percent} />
          </>
        )}
        {isBusy && <BusyLayer isPassable color={tint('app_loading_icon_color')} />}
      </View>
    </SafeAreaView>
  );
}
