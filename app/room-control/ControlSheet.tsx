/*
 * Draws the card on which one device is controlled, and the buttons that lie on it. The card and
 * its buttons take their measures from one hook, so they change together when the phone is turned,
 * and their colours from the room-control palette. The card keeps no state: the caller passes in
 * the status and handles closing and presses.
 */
import type { ReactNode } from 'react';
import { useAppSelector } from '#/core/state/store';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { AppText } from '#/widgets/AppText';
import type { KeyFace } from '#/widgets/icons/KeyIcon';
import { ModalCard } from '#/widgets/ModalCard';
import { TvButton } from '#/widgets/TvButton';
import { styles } from './ControlSheet.styles';
import { useControlColors } from './control-colors';

/** The sizes of a device's sheet and of what lies on it. */
export function useSheetSizes() {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // Portrait on a screen 800 high gives 560, and a slider of 313.6; landscape on one 400 high
  // gives 320 and 179.2.
  const maxHeight = getScreenHeight(isLandscape) * (isLandscape ? 0.8 : 0.7);
  // With an icon size of 40, a phone held upright gets buttons of 40 * 1.5 + 5 = 65, a tablet on
  // its side 40 * 1.3 * 0.8 + 5 = 46.6.
  const buttons = metrics.isTablet ? 1.3 : 1.5;
  return {
    width: isLandscape ? getScreenWidth(true) / 3 : getScreenWidth() * 0.75,
    maxHeight,
    button: theme.light.iconSize * buttons * (isLandscape ? 0.8 : 1) + 5,
    slider: maxHeight * 0.56,
  };
}

interface Props {
  /** The device's name. */
  title?: string;
  /** What the device does now. */
  status?: string;
  onClose: () => void;
  children: ReactNode;
}

/** The card with one device's own buttons. */
export function ControlSheet({ title = '', status, onClose, children }: Props) {
  const { width, maxHeight } = useSheetSizes();
  const colors = useControlColors();
  return (
    <ModalCard
      isFirm
      title={title}
      titleColor={colors.title}
      backgroundColor={colors.body}
      width={width}
      maxHeight={maxHeight}
      onClose={onClose}
    >
      {status && (
        <AppText noTranslate aria-live="polite" color={colors.title} style={styles.status}>
          {status}
        </AppText>
      )}
      {children}
    </ModalCard>
  );
}

type ButtonProps = KeyFace & {
  /**
   * Serves as the accessible label; no text is drawn from it.
   */
  name: string;
  /** Shows that the device does this now. */
  isLit?: boolean;
  iconSize?: number;
  onPress: () => void;
};

/**
 * The face is spread first, so the size, colours and label set here win over it. Without isLit the
 * button looks off.
 */
export function SheetButton({ name, isLit, iconSize = 65, onPress, ...face }: ButtonProps) {
  const { button } = useSheetSizes();
  const colors = useControlColors();
  return (
    <TvButton
      {...face}
      aria-label={name}
      width={button}
      iconSize={iconSize}
      iconColor={isLit ? colors.iconOn : colors.iconOff}
      bgIconColor={isLit ? colors.buttonOn : colors.buttonOff}
      borderColor="transparent"
      animatedPressColor={colors.highlight}
      onPress={onPress}
    />
  );
}
