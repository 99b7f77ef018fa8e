/*
 * Builds the clock screen in layers: the touch area and the content both fill the black screen,
 * and the content pushes its two blocks to the upper and lower edges.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { title } = theme.transform;
const { dockClock } = typography.style;

/**
 * The order inside a text style counts, as later entries win: white replaces the title's colour,
 * and dockClock may replace both. With tabular-nums each digit is equally wide, so the time keeps
 * its width from 11:11 to 12:00.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.black },
  touchArea: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  content: { ...StyleSheet.absoluteFill, justifyContent: 'space-between' },
  // Each line begins at the side where the language does, whichever letters it is in.
  welcome: { alignItems: 'flex-start' },
  greeting: { ...title.xxLarge, color: color.white, ...dockClock.title },
  room: { ...title.large, color: color.white, marginTop: 20, fontVariant: ['lining-nums'], ...dockClock.subTitle },
  hint: { ...title.large, color: color.white, ...dockClock.subTitle },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  start: { gap: metrics.baseMargin },
  end: { alignItems: 'flex-end', gap: metrics.fourBaseMargin },
  time: { ...title.xxLarge, color: color.white, fontVariant: ['lining-nums', 'tabular-nums'], fontWeight: '300' },
  dim: { opacity: 0.5 },
});
