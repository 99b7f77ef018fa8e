import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { Icon } from '#/widgets/icons/Icon';
import { AppText } from './AppText';
import { styles } from './ModalCard.styles';

interface ModalCardProps {
  /** Shown as it is. */
  title: string;
  width?: number;
  /** The card is as high as its content, up to this. */
  maxHeight?: number;
  /** Closes at the cross and at a tap beside the card; without it only the content leads on. */
  onClose?: () => void;
  /** Only the cross closes it: a tap beside the card may have been meant for the content. */
  isFirm?: boolean;
  titleColor?: string;
  /** For installers: guests find nothing there. */
  onTitlePress?: () => void;
  backgroundColor?: string;
  children: ReactNode;
}

const widthOfCard = ({ metaInfo }: RootState) =>
  metaInfo.isLandscape ? getScreenWidth(true) / 2 : getScreenWidth() * 0.9;

/** A card over the dimmed screen that it was opened from. */
export function ModalCard({
  title,
  width: ownWidth,
  maxHeight,
  onClose,
  isFirm,
  titleColor,
  onTitlePress,
  backgroundColor,
  children,
}: ModalCardProps) {
  const usualWidth = useAppSelector(widthOfCard);
  const width = ownWidth ?? usualWidth;
  return (
    <View style={styles.screen}>
      <Pressable style={styles.veil} onPress={isFirm ? undefined : onClose} tabIndex={-1} aria-hidden />
      <View
        role="dialog"
        aria-modal
        aria-label={title}
        style={[
          styles.card,
          { width, maxHeight: maxHeight ?? width * 1.5 },
          backgroundColor ? { backgroundColor } : null,
        ]}
      >
        <View style={styles.header}>
          <View style={styles.side} />
          <AppText
            noTranslate
            role="heading"
            preset="MODAL_HEADER_LARGE"
            color={titleColor}
            style={styles.title}
            onPress={onTitlePress}
          >
            {title}
          </AppText>
          <View style={styles.side}>
            {onClose && (
              <Pressable role="button" aria-label={translate('CLOSE')} onPress={onClose} style={styles.close}>
                <Icon type="ion-icon" name="ios-close" size={28} color={color.darkGrayColor} />
              </Pressable>
            )}
          </View>
        </View>
        <View style={styles.content}>{children}</View>
      </View>
    </View>
  );
}
