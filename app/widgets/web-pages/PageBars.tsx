/*
 * Draws two bars for a web page: one steps through its history, the other offers to open it in a
 * new tab. Neither keeps any state. What is possible comes in as props, steps go to the web view
 * through its ref, and opening the tab is left to the caller.
 */
import type { RefObject } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import { isRTL } from '#/platform/direction';
import type { PageHistory, WebViewHandle } from '#/platform/pages/web-view';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { Icon } from '#/widgets/icons/Icon';
import { AppText } from '../AppText';
import { styles } from './WebPage.styles';

interface StepProps {
  /**
   * Only spoken by screen readers; the glyph is what shows.
   */
  name: string;
  glyph: string;
  isPossible: boolean;
  onPress: () => void;
}

/**
 * A step that isn't possible keeps its place, greyed and disabled, so the other one doesn't move.
 */
const Step = ({ name, glyph, isPossible, onPress }: StepProps) => (
  <TouchableOpacity role="button" aria-label={name} disabled={!isPossible} style={styles.step} onPress={onPress}>
    <Icon name={glyph} size={metrics.icons.medium} color={isPossible ? color.darkGrayColor : color.backgroundGray} />
  </TouchableOpacity>
);

/** Back and forward among the pages that the guest has seen. */
export function HistoryBar({ canGoBack, canGoForward, view }: PageHistory & { view: RefObject<WebViewHandle | null> }) {
  // The glyphs point to a fixed side, so they are swapped for right-to-left; the names and actions
  // stay as they are.
  const [start, end] = isRTL() ? ['caret-right', 'caret-left'] : ['caret-left', 'caret-right'];
  return (
    <View style={styles.historyBar}>
      <Step
        name={spokenName('previousPage')}
        glyph={start}
        isPossible={canGoBack}
        onPress={() => view.current?.goBack()}
      />
      <Step
        name={spokenName('nextPage')}
        glyph={end}
        isPossible={canGoForward}
        onPress={() => view.current?.goForward()}
      />
    </View>
  );
}

/** A site may refuse to show inside another page, and a browser doesn't tell the app. */
export const NewTabBar = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.tabBar}>
    <AppText noTranslate style={styles.hint}>
      {spokenName('pageMissing')}
    </AppText>
    <TouchableOpacity role="link" style={styles.newTab} onPress={onPress}>
      <AppText noTranslate style={styles.newTabText}>
        {spokenName('newTab')}
      </AppText>
    </TouchableOpacity>
  </View>
);
