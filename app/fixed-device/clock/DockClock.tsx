/*
 * Puts the idle screen together and keeps it going while it is open. useClockLight says how bright
 * and whether it is night, and useTurns drives the changes over time: it has the light looked at,
 * the slides moved on and the weather asked for. Presets, room and weather come from the store;
 * only the pair of slides is state of this screen. Mounting marks the clock as showing in the
 * store, and unmounting takes the mark back.
 */
import { useEffect, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { setFireBaseAnalytics } from '#/core/analytics';
import { metaInfoActions } from '#/core/meta-info-slice';
import { getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { timeFormat } from '#/core/utils/time-windows';
import { roomNumber, roomText } from '#/fixed-device/room-text';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { leftToRight } from '#/platform/direction';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { BatteryPanel } from './BatteryPanel';
import { BrightnessControls } from './BrightnessControls';
import { ClockBackground } from './ClockBackground';
import { ClockBar } from './ClockBar';
import { styles } from './DockClock.styles';
import { greeting } from './greeting';
import { clockPictures, FIRST_SLIDE, nextSlide } from './slides';
import { useClockLight } from './use-clock-light';
import { useMinute, useTurns } from './use-turns';
import { WeatherRow } from './WeatherRow';
import { isWeatherOld } from './weather';

const twoDigits = (count: number) => String(count).padStart(2, '0');

function Time({ size }: { size: number }) {
  // The hook sits here and not in DockClock, so that a new minute renders these digits and not the
  // whole screen.
  const now = useMinute();
  const is24Hour = useAppSelector(({ property }) => property.presets?.standard_time_hour_format === '24-hour');
  // At five past nine timeFormat receives "09:05". If its result holds a space, what follows
  // becomes the small half behind the time; if not, half is undefined and is left out.
  const [time, half] = timeFormat(`${twoDigits(now.getHours())}:${twoDigits(now.getMinutes())}`, is24Hour).split(' ');
  return (
    <View {...leftToRight}>
      <AppText
        noTranslate
        role="timer"
        preset="DOCK_CLOCK_TIME_SHOW"
        numberLines={1}
        style={[styles.time, { fontSize: size }]}
      >
        {time}
        {half && <AppText noTranslate style={{ fontSize: size * 0.3 }}>{` ${half}`}</AppText>}
      </AppText>
    </View>
  );
}

function Welcome() {
  const hello = useAppSelector(greeting);
  // Joined inside the selector, so that the result is a string, and equal strings cause no render
  // when other parts of the store change. trim removes the space that is left when one of the two
  // is empty.
  const room = useAppSelector((state) => `${roomText(false, state)} ${roomNumber(state)}`.trim());
  // The three lines reach AppText in their final words, so they must not be looked up as
  // translation keys.
  const line = { noTranslate: true, numberLines: 1 };
  return (
    <View pointerEvents="none" style={styles.welcome}>
      <AppText {...line} role="heading" style={styles.greeting}>
        {hello}
      </AppText>
      <AppText {...line} style={styles.room}>
        {room}
      </AppText>
      <AppText {...line} style={styles.hint}>
        {translate('TAB_TO_VIEW_SERVICES').toUpperCase()}
      </AppText>
    </View>
  );
}

/** The pictures of the hotel's clock, of which the paired room may have its own. */
function usePictures() {
  const services = useAppSelector(({ property }) => property.guestServices);
  const room = useAppSelector(({ pairingRoom }) => pairingRoom.info);
  // Combined outside the selectors: a list built inside one would be a new object each time and
  // would count as a change of the store.
  return clockPictures(services?.lobby, room);
}

/** What an in-room tablet shows while nobody uses it. */
export function DockClock({ navigation, route }: ScreenProps<'DockClock'>) {
  const dispatch = useAppDispatch();
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const pictures = usePictures();
  // Only a real true asks for the night; missing params or another value do not.
  const light = useClockLight(route.params?.nightTimeRemoveBackground === true);
  // Holds neither a current picture nor one before. ClockBackground then falls back to the last of
  // the list: with a, b and c the screen opens on c, and the first turn fades a in over it.
  const [slides, setSlides] = useState(FIRST_SLIDE);
  const isAskingWeather = useAppSelector(({ metaInfo }) => metaInfo.weatherTemperatureFetching);
  const busyColor = useAppSelector(({ property }) =>
    getPresetByKey(property.presets, null, 'app_loading_icon_color', color.primary),
  );

  // Both the mount and useTurns call this, so the age is tested first: a report from the last hour
  // is not asked for again, while a missing one counts as old.
  const askForWeather = () => {
    if (isWeatherOld()) dispatch(metaInfoActions.requestWeatherTemperature());
  };
  // Looking at the light on a turn lets night begin or end while the clock is open. The slides are
  // updated through a function, so a turn starts from the pair that is then in state and not from
  // one of an older render.
  useTurns(() => {
    light.look();
    setSlides((shown) => nextSlide(shown, pictures));
  }, askForWeather);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time that the clock opens
  useEffect(() => {
    setFireBaseAnalytics('DOCK_CLOCK_SCREEN');
    dispatch(metaInfoActions.isDockClockShowing(true));
    askForWeather();
    return () => {
      dispatch(metaInfoActions.isDockClockShowing(false));
    };
  }, [dispatch]);

  // Sizes follow the shorter side, so they stay the same when the tablet is turned: at 1280 by 800
  // and at 800 by 1280 the digits get 800 * 0.17 = 136.
  const short = Math.min(width, height);
  // Dims the bar and the foot at night; the welcome between them keeps its full brightness.
  const dim = light.isDark && styles.dim;

  // Later layers lie on top. The Pressable fills the screen beneath the content, whose wrappers
  // let touches through with box-none or none, so a tap between the controls reaches it and closes
  // the clock. A new wrapper without this would leave a dead area. The block with the brightness
  // controls does keep its touches, so a near miss of the slider does not close the clock.
  return (
    <View testID="safeAreaView" style={styles.screen}>
      <StatusBarStyle screenName="dock-clock" barStyle="Hidden" />
      <ClockBackground {...slides} pictures={pictures} isDark={light.isDark} />
      <Pressable
        role="button"
        aria-label={translate('TAB_TO_VIEW_SERVICES')}
        onPress={() => navigation.goBack()}
        style={styles.touchArea}
      />
      <View
        pointerEvents="box-none"
        style={[
          styles.content,
          { paddingTop: top + short * 0.04, paddingBottom: bottom + short * 0.05, paddingHorizontal: short * 0.06 },
        ]}
      >
        <View pointerEvents="box-none">
          <View pointerEvents="box-none" style={dim}>
            <ClockBar navigation={navigation} />
          </View>
          <Welcome />
        </View>
        <View pointerEvents="box-none" style={[styles.foot, dim]}>
          <View pointerEvents="box-none" style={styles.start}>
            <View pointerEvents="none">
              <Time size={short * 0.17} />
            </View>
            <WeatherRow size={short * 0.045} />
          </View>
          <View style={styles.end}>
            <BatteryPanel size={short * 0.25} />
            <BrightnessControls level={light.level} length={short * 0.25} onChoose={light.choose} />
          </View>
        </View>
      </View>
      {isAskingWeather && !light.isDark && <BusyLayer isPassable color={busyColor} />}
    </View>
  );
}
