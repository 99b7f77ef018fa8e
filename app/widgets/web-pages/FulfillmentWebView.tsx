/*
 * Shows a fixed screen whose bar and body carry the same title, under a safe area in the bar's
 * colour. It loads no page, and the colour is all it reads from the state.
 */
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppText } from '../AppText';
import { StatusBarStyle } from '../StatusBarStyle';
import { TopBar } from '../top-bar/TopBar';
import { styles } from './OpenWebview.styles';

const TITLE = 'Fulfillment - page';

/** Keeps the place of a page that hotels may get one day. */
export function FulfillmentWebView({ navigation }: Pick<ScreenProps<'FulfillmentWebView'>, 'navigation'>) {
  // An empty preset counts as missing, and `String` makes whatever it holds fit both style and
  // bar.
  const barColor = useAppSelector(({ property }) => String(property.presets?.app_top_nav_bg_color || color.primary));
  return (
    <SafeAreaView edges={['top']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="fulfillment-webview" />
      <TopBar title={TITLE} primaryColor={barColor} navigation={navigation} />
      <AppText noTranslate style={styles.body}>
        {TITLE}
      </AppText>
    </SafeAreaView>
  );
}
