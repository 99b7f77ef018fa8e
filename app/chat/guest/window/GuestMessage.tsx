import { createContext, useContext } from 'react';
import { View } from 'react-native';
import { MessageBubble } from '#/chat/window/MessageBubble';
import { styles as bubble } from '#/chat/window/MessageBubble.styles';
import type { MessageProps } from '#/chat/window/MessageList';
import { config } from '#/core/config';
import { getParentAndNodeById } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './GuestMessage.styles';
import { splitLinks } from './split-links';
import type { UnsentMessage } from './thread';

interface Chat {
  /** The hotel's picture. */
  logo: string;
  tint: string;
  sendAgain: (message: UnsentMessage) => void;
  followLink: (link: string) => void;
}

/** The conversation that a message stands in. */
export const ChatContext = createContext<Chat | undefined>(undefined);

/** A page of the menu goes by its title: the app's own addresses tell nobody anything. */
function nameOf(link: string, { property, brand }: Pick<RootState, 'property' | 'brand'>) {
  if (!link.startsWith(config.prefixDeepLink)) return link;
  const [, id] = link.match(/[?&]node_id=([^&#]+)/) ?? [];
  const roots = [property.guestServices?.lobby, brand.guestServices?.lobby];
  const found = id ? roots.map((root) => getParentAndNodeById(root, id)).find(Boolean) : undefined;
  return found?.node.title || spokenName('viewDetails');
}

function Link({ link }: { link: string }) {
  const chat = useContext(ChatContext);
  const name = useAppSelector((state) => nameOf(link, state));
  return (
    <AppText noTranslate style={styles.link} onPress={() => chat?.followLink(link)}>
      {name}
    </AppText>
  );
}

const LinkedText = ({ text, isOwn }: { text: string; isOwn: boolean }) => (
  <AppText noTranslate selectable style={[bubble.text, isOwn && bubble.ownText]}>
    {splitLinks(text).map(({ at, text: piece, isLink }) => (isLink ? <Link key={at} link={piece} /> : piece))}
  </AppText>
);

export function GuestMessage({ message, isOwn, isFollowing }: MessageProps<UnsentMessage>) {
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
          isFailed={message.isFailed}
          failedText={translate('MESSAGE_NOT_SENT')}
          onSendAgain={() => chat?.sendAgain(message)}
        >
          <LinkedText text={message.text} isOwn={isOwn} />
        </MessageBubble>
      </View>
    </View>
  );
}
