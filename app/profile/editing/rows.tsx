/*
 * Draws the rows of the profile's editors: a title with a mark to choose, or with a switch. The
 * rows keep no state of their own; the editor passes isOn down and hears of a press through a
 * callback, so a row looks the same until its editor changes the value.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { AppText } from '#/widgets/AppText';
import { OnOffSwitch } from '#/widgets/fields/OnOffSwitch';
import { ChoiceMark } from '#/widgets/form/parts/Choice';
import { bySpaceKey } from '#/widgets/space-key';
import { styles } from './Editor.styles';

interface RowProps {
  title: string;
  tint: string;
  isOn: boolean;
  /**
   * In a ChoiceRow this also leaves out the space key, whose handler sits on the outer View, where
   * the Pressable's `disabled` doesn't reach.
   */
  isFixed?: boolean;
}

export const RowTitle = ({ children }: { children: string }) => (
  <AppText noTranslate maxFontSizeMultiplier={2} style={styles.title}>
    {children}
  </AppText>
);

export const RowEnd = ({ children }: { children: ReactNode }) => <View style={styles.end}>{children}</View>;

/** One of several, or any of them. */
export const ChoiceRow = ({
  role,
  title,
  tint,
  isOn,
  isFixed,
  onPress,
}: RowProps & { role: 'radio' | 'checkbox'; onPress: () => void }) => (
  <View {...(!isFixed && bySpaceKey(onPress))}>
    <Pressable
      role={role}
      aria-checked={isOn}
      aria-label={title}
      disabled={isFixed}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <RowTitle>{title}</RowTitle>
      <ChoiceMark role={role} isChosen={isOn} accent={tint} />
    </Pressable>
  </View>
);

/**
 * onChange carries a value, while the onPress of a ChoiceRow carries none and leaves its meaning
 * to the editor: a checkbox flips, a radio button is selected.
 */
export const SwitchRow = ({
  title,
  tint,
  isOn,
  isFixed,
  onChange,
}: RowProps & { onChange: (isOn: boolean) => void }) => (
  <View style={styles.row}>
    <RowTitle>{title}</RowTitle>
    <OnOffSwitch label={title} value={isOn} tint={tint} disabled={isFixed} onChange={onChange} />
  </View>
);
