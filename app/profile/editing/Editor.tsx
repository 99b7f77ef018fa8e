/*
 * Frames a profile editor with a top bar, a scrolling page and one full-width button. The editor
 * itself keeps what has been changed and passes its rows as children; useEdited tells it whose
 * record to start from, and useEditorTint gives its rows the same colour as the button. Passing
 * onSave or leaving it out settles both the button's label and its action, so a view for looking
 * only needs no other switch here.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useKeyboardShown } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './Editor.styles';

export interface EditorParams {
  /** Staff look at a member's record: nothing can be changed. */
  guestMemberProfile?: boolean;
}

/** Whose record an editor shows. */
export const useEdited = ({ guestMemberProfile }: EditorParams = {}) =>
  useAppSelector(({ account, membership }) =>
    guestMemberProfile ? membership.membershipScannerPayload : account.info,
  );

/** The colour of what can be pressed. */
export const useEditorTint = () =>
  useAppSelector((state) => getPresetByKey(null, switchLevelPresets(state), 'app_brand_color_primary', color.primary));

interface Props {
  navigation: Navigation;
  screenName: string;
  title?: string;
  /** Lies over everything until the profile is saved. */
  isBusy: boolean;
  /** Without it the button only leads back. */
  onSave?: () => void;
  children: ReactNode;
}

/** One part of the profile, to look at and to change. */
export function Editor({ navigation, screenName, title, isBusy, onSave, children }: Props) {
  const barColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_top_nav_bg_color', color.primary),
  );
  const tint = useEditorTint();
  // The button isn't rendered while the keyboard is up, which leaves the room to the page; it
  // returns when the keyboard closes.
  const isTyping = useKeyboardShown();

  // The bottom edge is left out of the safe area because styles.button pads for it. With
  // "handled", the first tap on a row acts even while the keyboard is open; by default that tap
  // would only close the keyboard.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName={screenName} backgroundColor={barColor} />
      <TopBar leftTitle={title} resourceType="Brand" navigation={navigation} />
      <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled" style={styles.page}>
        {children}
      </ScrollView>
      {!isTyping && (
        <AppButton
          preset="FULL_WIDTH_BUTTON"
          label={onSave ? 'SAVE' : 'PREVIOUS_MENU'}
          uppercase
          bgColor={tint}
          style={styles.button}
          onPress={onSave ?? (() => navigation.goBack())}
        />
      )}
      {isBusy && <BusyLayer color={tint} veil={color.blackOpacity20Percent} />}
    </SafeAreaView>
  );
}
