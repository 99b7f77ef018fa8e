import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Presets } from '#/core/records';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './ConversationList.styles';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    LiveChatWebView: { presets?: Presets | null };
  }
}

/** Keeps the place of the live chat, which staff have in the app's browser for now. */
export function LiveChatWebView({ route }: Pick<ScreenProps<'LiveChatWebView'>, 'route'>) {
  const barColor = String(route.params?.presets?.app_top_nav_bg_color || color.primary);
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="live-chat-webview" backgroundColor={barColor} />
      <View style={styles.page}>
        <TopBar title="Live - chat" primaryColor={barColor} />
        <AppText noTranslate>Live chat webview</AppText>
      </View>
    </SafeAreaView>
  );
}
