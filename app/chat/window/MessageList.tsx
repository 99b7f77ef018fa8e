import { type ComponentType, memo, type ReactNode, type Ref } from 'react';
import { View } from 'react-native';
import type { Id } from '#/core/records';
import { spokenName } from '#/i18n/spoken-names';
import { useLanguage } from '#/i18n/translate';
import { BottomUpList, type BottomUpListHandle } from '#/platform/touch/bottom-up-list';
import { AppText } from '#/widgets/AppText';
import { styles } from './MessageList.styles';
import { daysAgo, isSamePerson, type ListedMessage, placeBelow } from './message-rows';

export type MessageListHandle = BottomUpListHandle;

export interface MessageProps<Message> {
  message: Message;
  isOwn: boolean;
  /** The one above is of the same sender, on the same day. */
  isFollowing: boolean;
}

interface Props<Message> {
  ref?: Ref<MessageListHandle>;
  /** The newest first. One that changes is replaced by another record: only its row is drawn again. */
  messages: readonly Message[];
  userId?: Id;
  /** Draws one message. It is made outside the screen; what else it needs it takes from a context or the store. */
  Message: ComponentType<MessageProps<Message>>;
  onNearOldest?: () => void;
  /** Hears whether the newest message is more than a screen away. */
  onAway?: (isAway: boolean) => void;
  /** Stands in the middle while there is no message. */
  empty?: ReactNode;
}

function DayLine({ time }: { time: number }) {
  const language = useLanguage();
  const days = daysAgo(time);
  const isThisYear = new Date(time).getFullYear() === new Date().getFullYear();
  const written = () =>
    new Intl.DateTimeFormat(language, {
      weekday: 'long',
      day: 'numeric',
      month: 'long',
      ...(!isThisYear && { year: 'numeric' }),
    }).format(time);
  const near = (['today', 'yesterday'] as const)[days];
  return (
    <AppText noTranslate role="heading" style={styles.day}>
      {near ? spokenName(near) : written()}
    </AppText>
  );
}

interface RowProps extends MessageProps<ListedMessage> {
  Message: ComponentType<MessageProps<ListedMessage>>;
  startsDay: boolean;
}

const Row = memo(({ Message, startsDay, ...message }: RowProps) => (
  <View>
    {startsDay && <DayLine time={message.message.createdAt} />}
    <Message {...message} />
  </View>
));

/** A conversation: the newest message at the bottom, a line above each day. */
export function MessageList<Message extends ListedMessage>({
  ref,
  messages,
  userId,
  Message,
  onNearOldest,
  onAway,
  empty,
}: Props<Message>) {
  if (!messages.length) return <View style={styles.empty}>{empty}</View>;
  return (
    <BottomUpList
      ref={ref}
      items={messages}
      keyOf={({ _id }) => String(_id)}
      drawItem={(message, index) => (
        <Row
          Message={Message as unknown as RowProps['Message']}
          message={message}
          isOwn={isSamePerson(message.user._id, userId)}
          {...placeBelow(message, messages[index + 1])}
        />
      )}
      onNearOldest={onNearOldest}
      onAway={onAway}
    />
  );
}
