/*
 * Shows an icon and a temperature from the weather reply in the store, and changes the unit at a
 * tap. The unit is the only state here: the degrees are worked out at each render, so changing it
 * needs no new request. A new reply brings back the hotel's unit.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { useChanged } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { leftToRight } from '#/platform/direction';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './WeatherRow.styles';
import { degreesIn, hotelsUnit, otherUnit, readWeather } from './weather';

/** The weather outside; a tap shows it in the other unit. Nothing until it is known. */
export function WeatherRow({ size }: { size: number }) {
  const reply = useAppSelector(({ metaInfo }) => metaInfo.weatherTemperaturePayload);
  const usual = useAppSelector(hotelsUnit);
  const now = readWeather(reply);
  // The hotel's unit counts only at mount here; if the preset changes later, it takes effect with
  // the next reply.
  const [unit, setUnit] = useState(usual);
  useChanged(reply, () => setUnit(usual));
  // Has to stay below the hooks, which must run in the same order while there is no weather yet.
  if (!now) return null;

  const { fahrenheit, code, isNight } = now;
  // Starts from the reported Fahrenheit and not from the number on show, so repeated taps do not
  // add up rounding: 72.5 gives 73 and 23 each time.
  const degrees = degreesIn(unit, fahrenheit);
  const other = otherUnit(unit);
  const text = { preset: 'DOCK_CLOCK_TEMPERATURE', noTranslate: true, numberLines: 1, color: color.white } as const;

  // The icon's name joins the weather code with the time of day: code 800 gives "800-n" at night
  // and "800-d" by day.
  return (
    <Pressable role="button" aria-label={`${degrees} °${unit}`} onPress={() => setUnit(other)} style={styles.row}>
      <Icon type="weather" name={`${code}${isNight ? '-n' : '-d'}`} size={size * 1.4} color={color.white} />
      <View {...leftToRight}>
        <View style={styles.degrees}>
          <AppText {...text} style={[styles.text, { fontSize: size }]}>
            {`${degrees}°${unit}`}
          </AppText>
          <AppText {...text} color={color.white50Percent} style={[styles.text, { fontSize: size * 0.5 }]}>
            {`/${other}`}
          </AppText>
        </View>
      </View>
    </Pressable>
  );
}
