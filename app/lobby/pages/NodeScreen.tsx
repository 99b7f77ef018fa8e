/*
 * Frames a page with a coloured safe area, the status bar and the top bar, and puts the children
 * below. One barColor feeds all three, so they cannot differ.
 */
import type { ComponentProps, ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './NodeScreen.styles';

/**
 * Takes the top bar's own props except primaryColor, which is set from barColor, and style.
 */
interface Props extends Omit<ComponentProps<typeof TopBar>, 'primaryColor' | 'style'> {
  screenName: string;
  barColor: string;
  children: ReactNode;
}

/** The page of a node of the hotel's menu, below its bar. */
export const NodeScreen = ({ screenName, barColor, children, ...bar }: Props) => (
  <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
    <StatusBarStyle screenName={screenName} backgroundColor={barColor} />
    <TopBar {...bar} primaryColor={barColor} />
    {children}
  </SafeAreaView>
);
