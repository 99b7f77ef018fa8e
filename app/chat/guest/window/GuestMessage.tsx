/*
 * Draws one message of the guest chat, with the hotel's logo beside it and links that can be
 * pressed. The message and its place among its neighbours come from MessageList; what is the same
 * for the whole conversation comes from ChatContext. Presses go back through that context, so
 * nothing here dispatches.
 */
import { createContext, useContext } from 'react';
import { View } from 'react-native';
import { MessageBubble } from '#/chat/window/MessageBubble';
import { styles as bubble } from '#/chat/window/MessageBubble.styles';
import type { MessageProps } from '#/chat/window/MessageList';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { nameOfLink, splitLinks } from '../message-links';
import { styles } from './GuestMessage.styles';
import type { GuestMessage as ChatMessage, UnsentMessage } from './thread';

interface Chat {
  /** The hotel's picture. */
  logo: string;
  tint: string;
  sendAgain: (message: ChatMessage) => void;
  followLink: (link: string) => void;
}

/** The conversation that a message stands in. */
export const ChatContext = createContext<Chat | undefined>(undefined);

function Link({ link }: { link: string }) {
  const chat = useContext(ChatContext);
  // The name is only what is read; a press hands on the link itself.
  const name = useAppSelector((state) => nameOfLink(link, state));
  return (
    <AppText noTranslate style={styles.link} onPress={() => chat?.followLink(link)}>
      {name}
    </AppText>
  );
}

/**
 * The key is the piece's offset in the text, so a link written twice, at 4 and at 30, still has
 * two different keys.
 */
const LinkedText = ({ text, isOwn }: { text: string; isOwn: boolean }) => (
  <AppText noTranslate selectable style={[bubble.text, isOwn && bubble.ownText]}>
    {splitLinks(text).map(({ at, text: piece, isLink }) => (isLink ? <Link key={at} link={piece} /> : piece))}
  </AppText>
);

/**
 * Where isFollowing is set, the logo's column stays but is left empty, so that the hotel's bubbles
 * keep one left edge. Only unsent messages have a status, hence the test with 'in' before it is
 * read.
 */
export function GuestMessage({ message, isOwn, isFollowing }: MessageProps<ChatMessage | UnsentMessage>) {
  const chat = useContext(ChatContext);
  return (
    <View style={styles.row}>
      {!isOwn && chat?.logo && (
        <View style={styles.side}>
          {!isFollowing && <ImagesComponent source={{ uri: chat.logo }} style={styles.logo} />}
        </View>
      )}
      <View style={styles.message}>
        <MessageBubble
          message={message}
          isOwn={isOwn}
          isFollowing={isFollowing}
          tint={chat?.tint}
          isLeaving={'status' in message && message.status === 'sending'}
          isFailed={'status' in message && message.status === 'failed'}
          failedText={translate('MESSAGE_NOT_SENT')}
          onSendAgain={() => chat?.sendAgain(message)}
        >
          <LinkedText text={message.text} isOwn={isOwn} />
        </MessageBubble>
      </View>
    </View>
  );
}
