/*
 * Draws one message of a staff room: the unread line above it when it carries that label, then a
 * bubble with its text, picture or voice. Taps go to the window through a context, so that the
 * props stay those of the message list. Status and error together decide how the bubble stands:
 * uploading without an error is on its way, and any error marks it as failed.
 */
import { createContext, useContext } from 'react';
import { Pressable, View } from 'react-native';
import { VoiceBubble } from '#/chat/voice/VoiceBubble';
import type { VoicePlayer } from '#/chat/voice/voice-player';
import { MessageBubble } from '#/chat/window/MessageBubble';
import type { MessageProps } from '#/chat/window/MessageList';
import { getImageUrl } from '#/core/backend/image-url';
import { spokenName } from '#/i18n/spoken-names';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import type { LocalMessage } from './conversation';
import { styles } from './StaffMessage.styles';

interface Actions {
  openPicture: (message: LocalMessage) => void;
  sendAgain: (message: LocalMessage) => void;
  /** Of what is on its way. */
  busyColor: string;
  /**
   * One provider hands the same player to each voice bubble below it; the bubbles differ by the
   * message id that they get.
   */
  player: VoicePlayer;
}

/** What a message can ask of the window that it stands in. */
export const WindowActions = createContext<Actions | undefined>(undefined);

const UnreadLine = () => (
  <View role="separator" style={styles.unread}>
    <View style={styles.line} />
    <AppText style={styles.unreadText}>UNREAD_MESSAGES_BELOW</AppText>
    <View style={styles.line} />
  </View>
);

/**
 * The address comes as a prop of its own because image is optional on the message; the caller has
 * already checked that there is one.
 */
function Picture({ message, address }: { message: LocalMessage; address: string }) {
  const actions = useContext(WindowActions);
  return (
    <Pressable role="button" aria-label={spokenName('picture')} onPress={() => actions?.openPicture(message)}>
      <ImagesComponent
        source={{ uri: getImageUrl(address, { width: styles.picture.width }) }}
        // What colleagues show one another isn't left on the device.
        cachePolicy="memory"
        style={styles.picture}
      />
      {message.status === 'uploading' && (
        <View style={styles.sending}>
          <TaActivityIndicator show={!message.error} color={actions?.busyColor} />
          <Icon name="cloud-upload" size={24} color={actions?.busyColor} />
        </View>
      )}
    </Pressable>
  );
}

export function StaffMessage({ message, ...place }: MessageProps<LocalMessage>) {
  // Without a provider this is undefined: a tap then does nothing, and a voice message is left
  // without its bubble, which needs the player.
  const actions = useContext(WindowActions);
  // An error doesn't replace the status. A picture that fails while uploading keeps its sheet and
  // cloud but stops its spinner, and the bubble is told both that it is pending and that it
  // failed.
  const { text, image, audio, audioDuration, filePath, status, error, unreadMessagesLabel } = message;
  return (
    <>
      {unreadMessagesLabel && <UnreadLine />}
      <MessageBubble
        {...place}
        message={message}
        text={text}
        isBare={Boolean(image)}
        isDark={Boolean(audio)}
        isPending={status === 'uploading'}
        isFailed={Boolean(error)}
        onSendAgain={() => actions?.sendAgain(message)}
      >
        {image ? <Picture message={message} address={image} /> : null}
        {audio && actions ? (
          <VoiceBubble
            id={message._id}
            // Until the hotel has it, it is heard from here.
            address={status === 'uploading' && filePath ? filePath : audio}
            duration={audioDuration}
            isSending={status === 'uploading' && !error}
            player={actions.player}
          />
        ) : null}
      </MessageBubble>
    </>
  );
}
