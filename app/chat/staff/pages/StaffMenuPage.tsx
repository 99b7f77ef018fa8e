/*
 * Draws one page for several routes: the route's name picks the texts, and one bar colour fills
 * the safe area, the status bar and the top bar alike.
 */
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { barColors } from './bar-colors';
import { styles } from './StaffMenuPage.styles';

/**
 * Keyed by route name. Partial makes a lookup possibly undefined, so the page has to bring its own
 * fallbacks.
 */
const PAGES: Partial<Record<string, { screenName: string; title: string; text: string }>> = {
  LiveChatStaffMenu: { screenName: 'live-chat-staff-menu', title: 'Live Chat Staff', text: 'LIVE CHAT SCREEN' },
  ViewRequestStaffMenu: {
    screenName: 'view-request-staff-menu',
    title: 'View Request Staff',
    text: 'VIEW REQUEST SCREEN',
  },
  OpenRequestStaffMenu: {
    screenName: 'open-request-staff-menu',
    title: 'Open Request Staff',
    text: 'OPEN REQUEST SCREEN',
  },
};

/** Keeps a place in the staff's menu for what is still to come there. */
export function StaffMenuPage({ route }: Pick<ScreenProps<'LiveChatStaffMenu'>, 'route' | 'navigation'>) {
  // Picks one value out of the new object that barColors builds, so a store change that leaves
  // this colour alone causes no render.
  const bar = useAppSelector((state) => barColors(state).bar);
  // A route without an entry gets these defaults instead of failing on undefined.
  const { screenName = '', title = '', text = '' } = PAGES[route.name] ?? {};
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: bar }]}>
      <StatusBarStyle screenName={screenName} backgroundColor={bar} />
      <TopBar title={title} icons={['left-menu', 'search-hotel']} primaryColor={bar} />
      <View style={styles.page}>
        <AppText noTranslate>{text}</AppText>
      </View>
    </SafeAreaView>
  );
}
