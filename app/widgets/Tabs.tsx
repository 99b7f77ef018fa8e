import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { TabBar, TabView } from 'react-native-tab-view';
import { isBrowser } from '#/platform/device/device';
import { isRTL } from '#/platform/direction';
import { color as palette } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { styles } from './Tabs.styles';

export interface Tab {
  key: string;
  /** Shown as it is. */
  title: string;
  content: ReactNode;
}

interface Props {
  tabs: Tab[];
  index: number;
  onIndexChange: (index: number) => void;
  /** Of the chosen tab's title and line. */
  color?: string;
  /** Of the other titles. */
  restColor?: string;
}

const direction = isRTL() ? 'rtl' : 'ltr';

/** Pages side by side, to swipe or to choose at the top. A page is built when it is first shown. */
export function Tabs({
  tabs,
  index,
  onIndexChange,
  color = palette.primary,
  restColor = palette.blackOpacity40Percent,
}: Props) {
  const [isSwiping, setSwiping] = useState(false);
  const current = tabs[index]?.key;

  return (
    <TabView
      lazy
      style={styles.tabs}
      // Until it is measured, the titles would lie on top of each other.
      initialLayout={{ width: getScreenWidth() }}
      direction={direction}
      navigationState={{ index, routes: tabs }}
      // A browser scrolls to what is pressed or focused, also on a page that still slides: all would stay askew.
      animationEnabled={!isBrowser}
      commonOptions={{ labelStyle: styles.title }}
      onIndexChange={onIndexChange}
      onSwipeStart={() => setSwiping(true)}
      onSwipeEnd={() => setSwiping(false)}
      renderTabBar={(props) => (
        <TabBar
          {...props}
          direction={direction}
          activeColor={color}
          inactiveColor={restColor}
          style={styles.bar}
          indicatorStyle={{ backgroundColor: color }}
        />
      )}
      renderScene={({ route }) => {
        // In a browser the keyboard would find its way to the pages beside.
        const isHidden = isBrowser && !isSwiping && route.key !== current;
        return <View style={[styles.page, isHidden && styles.hidden]}>{route.content}</View>;
      }}
    />
  );
}
