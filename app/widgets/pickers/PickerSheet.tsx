/*
 * Provides the frame of a bottom sheet, with title, content and optional foot, and a full-width
 * button made to be that foot. The sheet holds no state: the veil and the cross both call onClose,
 * and the caller decides what leaving means. The button takes its shape from the preset in the
 * store and its colour from the caller.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { stopWheels } from '#/platform/touch/turning-wheels';
import { color } from '#/theme/color';
import { buttonStylePreset } from '#/theme/preset-looks';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './PickerSheet.styles';

interface PickerSheetProps {
  /** Shown as it is. */
  title: string;
  /** The header's own way out, beside the one above the sheet. */
  hasCross?: boolean;
  /** Of the whole screen; the sheet grows with its content. */
  share: number;
  /** Leaves without an answer. */
  onClose: () => void;
  /** Stands below the content. */
  foot?: ReactNode;
  children: ReactNode;
}

/** Lies over the lower part of the screen that asked for something. */
export function PickerSheet({ title, hasCross, share, onClose, foot, children }: PickerSheetProps) {
  // The veil comes before the panel so that the panel lies on top and takes its own touches. With
  // a cross, the veil is hidden from screen readers, which would otherwise meet two buttons of the
  // same name. A share of 0.4 becomes a minHeight of 40%.
  return (
    <View style={styles.screen}>
      <Pressable
        role="button"
        aria-label={translate('CLOSE')}
        aria-hidden={hasCross}
        tabIndex={-1}
        style={styles.veil}
        onPress={onClose}
      />
      <View role="dialog" aria-modal aria-label={title} style={[styles.panel, { minHeight: `${share * 100}%` }]}>
        <View style={[styles.header, hasCross && styles.greyHeader]}>
          <AppText noTranslate role="heading" preset="PICKER_TITLE" style={styles.title}>
            {title}
          </AppText>
          {hasCross && (
            <Pressable role="button" aria-label={translate('CLOSE')} style={styles.close} onPress={onClose}>
              <Icon type="ion-icon" name="ios-close" size={30} color={color.darkGrayColor} />
            </Pressable>
          )}
        </View>
        <View style={styles.content}>{children}</View>
        {foot}
      </View>
    </View>
  );
}

interface SelectButtonProps {
  buttonColor: string;
  resourceType?: string;
  onPress: () => void;
}

/** The sheet's foot. */
export function SelectButton({ buttonColor, resourceType = 'Property', onPress }: SelectButtonProps) {
  // Only whether a preset is set counts here, not which one.
  const isRounded = Boolean(useAppSelector(buttonStylePreset));
  // The safe area is painted in the button's colour, so the colour runs on to the screen's lower
  // edge. The white layer inside shows behind the button's rounded corners. With no delay on
  // press-in, stopWheels runs as soon as the finger lands, ahead of onPress.
  return (
    <SafeAreaView edges={['bottom']} style={{ backgroundColor: buttonColor }}>
      <View style={{ backgroundColor: color.white }}>
        <AppButton
          preset={isRounded ? 'FULL_WIDTH_BUTTON_TOP_ROUNDED' : 'FULL_WIDTH_BUTTON'}
          label="SELECT"
          uppercase
          bgColor={buttonColor}
          resourceType={resourceType}
          delayPressIn={0}
          onPressIn={stopWheels}
          onPress={onPress}
        />
      </View>
    </SafeAreaView>
  );
}
