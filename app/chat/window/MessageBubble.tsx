import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { addTimeFormat } from '#/core/utils/dates';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './MessageBubble.styles';
import type { ListedMessage } from './message-rows';

interface Props {
  message: ListedMessage;
  isOwn: boolean;
  isFollowing: boolean;
  /** Of the person's own bubbles. */
  tint?: string;
  /** Its picture or sound is on its way. */
  isPending?: boolean;
  /** A clock stands for the time of one that hasn't arrived yet. */
  isLeaving?: boolean;
  /** It didn't arrive; a tap on the mark sends it again. */
  isFailed?: boolean;
  onSendAgain?: () => void;
  /** Says that it didn't arrive; a tap on it sends it again, too. */
  failedText?: string;
  /** A picture fills its bubble. */
  isBare?: boolean;
  /** What is white stands out in others' bubbles as well. */
  isDark?: boolean;
  text?: string;
  /** What a message holds besides. */
  children?: ReactNode;
}

function clockOf(time: number) {
  const date = new Date(time);
  return addTimeFormat(date.getHours(), date.getMinutes());
}

/** One message with who wrote it and when, or that it wasn't delivered. */
export function MessageBubble({
  message,
  isOwn,
  isFollowing,
  tint = color.primary,
  isPending,
  isLeaving,
  isFailed,
  onSendAgain,
  failedText,
  isBare,
  isDark,
  text,
  children,
}: Props) {
  const { user, createdAt } = message;
  const hasName = !(isOwn || isFollowing || isFailed || !user.name);
  return (
    <View style={[styles.row, isOwn && styles.ownRow, isFollowing && styles.following]}>
      {hasName && (
        <AppText noTranslate numberLines={1} style={styles.name}>
          {user.name}
        </AppText>
      )}
      <View style={[styles.line, isOwn && styles.ownLine]}>
        <View
          style={[
            styles.bubble,
            isDark && styles.dark,
            isOwn && [styles.own, { backgroundColor: tint }],
            isPending && styles.pending,
            isBare && styles.bare,
          ]}
        >
          {Boolean(text) && (
            <AppText noTranslate selectable style={[styles.text, isOwn && styles.ownText]}>
              {text}
            </AppText>
          )}
          {children}
        </View>
        {isFailed ? (
          <Pressable role="button" aria-label={translate('RESEND_ALERT_TITLE')} onPress={onSendAgain} hitSlop={10}>
            <AppText noTranslate style={styles.again}>
              !
            </AppText>
          </Pressable>
        ) : (
          <AppText noTranslate style={styles.time}>
            {isLeaving ? (
              <Icon name="clock-o" size={12} color={styles.time.color} accessibilityLabel={spokenName('sending')} />
            ) : (
              clockOf(createdAt)
            )}
          </AppText>
        )}
      </View>
      {isFailed && (
        <AppText noTranslate role="alert" onPress={failedText ? onSendAgain : undefined} style={styles.failed}>
          {failedText ?? 'Not Delivered'}
        </AppText>
      )}
    </View>
  );
}
