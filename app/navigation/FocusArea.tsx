import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface FocusAreaProps {
  /** Whether the keyboard and screen readers may enter. */
  isActive: boolean;
  /** What the Escape key does here. */
  onEscape?: () => void;
  /** A dialog fades in where the platform has no such transition of its own. */
  isDialog?: boolean;
  /** The screen of a tab: whoever has pressed the tab stays on it. */
  isTab?: boolean;
  children: ReactNode;
}

/** A screen or panel that can lie beneath another one. On a phone the navigators themselves keep readers out of it. */
export const FocusArea = ({ children }: FocusAreaProps) => <View style={styles.area}>{children}</View>;

const styles = StyleSheet.create({ area: { flex: 1 } });
