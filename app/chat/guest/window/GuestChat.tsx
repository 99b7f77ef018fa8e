/*
 * Draws the window in which a guest and a hotel write to one another. GuestChat takes the open
 * thread and its request from the store and mounts Conversation only when both are there.
 * Conversation shows the messages, gives the bubbles their logo, tint and callbacks through
 * ChatContext, and turns what the guest does into dispatched actions. It doesn't change the thread
 * itself: whatever comes of an action arrives as a new thread from the store. What it keeps for
 * itself is only about scrolling.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef, useState } from 'react';
import { KeyboardAvoidingView, type TextStyle, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Composer } from '#/chat/window/Composer';
import { MessageList, type MessageListHandle } from '#/chat/window/MessageList';
import { reasonOf } from '#/core/backend/failure-reason';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useKeyboardShown } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { randomUUID } from '#/platform/random';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TaActivityIndicator } from '#/widgets/TaActivityIndicator';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { mayReply } from '../chat-rights';
import { type ChatWindowRequest, guestChatActions } from '../guest-chat-slice';
import { styles } from './GuestChat.styles';
import { ChatContext, GuestMessage } from './GuestMessage';
import { type GuestMessage as ChatMessage, shownMessages, type Thread } from './thread';
import { WayDown } from './WayDown';

/** The hotel's own colours. */
function useLook() {
  // The tint takes two calls, since hotel and brand keep it under different keys: the brand's
  // answer is passed as the default for the hotel's.
  const property = useAppSelector((state) => state.property.presets);
  const brand = useAppSelector((state) => state.brand.presets);
  return {
    bar: getPresetByKey(property, brand, 'app_top_nav_bg_color', color.primary),
    busy: getPresetByKey(property, brand, 'app_loading_icon_color', color.primary),
    tint: getPresetByKey(
      property,
      undefined,
      'app_home_color_primary',
      getPresetByKey(undefined, brand, 'app_brand_color_primary', color.primary),
    ),
  };
}

/** Of the hotel that the guest writes to. */
const useLogo = ({ propertyId }: Thread, { smoochDisplayLogo = '' }: ChatWindowRequest) =>
  useAppSelector(({ property: { info } }) =>
    info?.icon && String(info.id) === String(propertyId) ? info.icon : smoochDisplayLogo,
  );

/** Why there is no news from the hotel; the app goes on asking by itself. */
function Trouble({ error, style }: { error: string; style: TextStyle }) {
  const internetOn = useAppSelector((state) => state.metaInfo.internetOn);
  return (
    <AppText noTranslate role="status" style={style}>
      {reasonOf(error, internetOn)}
    </AppText>
  );
}

/**
 * Stands in the list's place while there is nothing to list. The error is tested before isRead, so
 * a first look that fails gives its reason instead of a spinner; the welcome needs a chat that was
 * read without an error.
 */
function Nothing({ thread, busyColor }: { thread: Thread; busyColor: string }) {
  if (thread.error) return <Trouble error={thread.error} style={styles.empty} />;
  if (!thread.isRead) return <TaActivityIndicator show color={busyColor} />;
  return (
    <>
      <AppText style={styles.welcome}>TALVEN_CHAT_WELCOME</AppText>
      <AppText style={styles.empty}>TALVEN_CHAT_ASSIST</AppText>
    </>
  );
}

interface ConversationProps {
  appId: string;
  thread: Thread;
  request: ChatWindowRequest;
}

/**
 * GuestChat gives this the app id as its key, so another chat mounts it anew and isAway and
 * written don't carry over.
 */
function Conversation({ appId, thread, request }: ConversationProps) {
  const dispatch = useAppDispatch();
  const look = useLook();
  const logo = useLogo(thread, request);
  const isKeyboardShown = useKeyboardShown();
  const canReply = useAppSelector((state) => mayReply(request.smoochAppId, state));
  // A new one would draw every message anew.
  const chat = useMemo(
    () => ({
      logo,
      tint: look.tint,
      // Passes the message as it stands, with the _id it already has, whereas send below makes a
      // new one.
      sendAgain: (message: ChatMessage) => dispatch(guestChatActions.sendGuestMessage(appId, message)),
      followLink: (link: string) => dispatch(guestChatActions.navigateScreen(link)),
    }),
    [appId, dispatch, logo, look.tint],
  );
  const { messages, userId, hasOldest, isLoadingOlder, error, draft } = thread;

  const list = useRef<MessageListHandle>(null);
  // MessageList sets this through onAway. WayDown is mounted only while it is true, and its count
  // of news begins at that moment.
  const [isAway, setAway] = useState(false);
  // A counter and not a flag: each message sent changes it, so the effect below runs for the
  // second one as it did for the first.
  const [written, setWritten] = useState(0);
  // Whoever writes while reading further up sees it leave.
  useEffect(() => {
    // The count is 0 on mounting, so opening a chat doesn't scroll it.
    if (written) list.current?.showNewest();
  }, [written]);

  function send(text: string) {
    setWritten(written + 1);
    // The _id has to exist before the chat service knows the message, because deliver looks up
    // what is unsent by it. Until the service confirms the message, createdAt is the phone's own
    // time.
    dispatch(
      guestChatActions.sendGuestMessage(appId, {
        _id: randomUUID(),
        text,
        createdAt: Date.now(),
        user: { _id: userId },
      }),
    );
  }
  // The list may call this repeatedly while somebody scrolls. Nothing is dispatched while no
  // message is there to go back from, once the first message ever is held, or while an earlier
  // request is under way.
  const loadOlder = () =>
    messages.length && !hasOldest && !isLoadingOlder && dispatch(guestChatActions.requestOlderMessages(appId));

  // With messages there, trouble is a strip above them; without, it is left to Nothing, so it
  // isn't drawn twice. The foot stands in for the bottom edge, which GuestChat's SafeAreaView
  // leaves out, and goes while the keyboard is shown.
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      {error && messages.length > 0 && <Trouble error={error} style={styles.notice} />}
      <View style={styles.messages}>
        <ChatContext value={chat}>
          <MessageList
            ref={list}
            messages={shownMessages(thread)}
            userId={userId}
            Message={GuestMessage}
            onNearOldest={loadOlder}
            onAway={setAway}
            empty={<Nothing thread={thread} busyColor={look.busy} />}
          />
        </ChatContext>
        {isAway && <WayDown thread={thread} tint={look.tint} onPress={() => list.current?.showNewest()} />}
      </View>
      {canReply ? (
        <Composer
          tint={look.tint}
          draft={draft}
          onLeave={(text) => dispatch(guestChatActions.keepDraft(appId, text))}
          onSend={send}
        />
      ) : (
        <AppText style={styles.readOnly}>CHAT_READ_ONLY</AppText>
      )}
      {!isKeyboardShown && <View style={styles.foot} />}
    </KeyboardAvoidingView>
  );
}

/** Tells the rest of the app whether the guest has the chat in front of them. */
function useWindowStatus(appId?: string) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    // Without an app id there is no chat to be open, so neither status is sent.
    if (!isFocused || !appId) return;
    dispatch(guestChatActions.setChatWindowStatus('OPEN'));
    // Runs when focus is lost, on unmounting, and before the effect runs for another app id. A
    // change of chat thus sends CLOSE and then OPEN, which it needs: followConversation reads
    // openThread once, when OPEN reaches it.
    return () => {
      dispatch(guestChatActions.setChatWindowStatus('CLOSE'));
    };
  }, [isFocused, appId, dispatch]);
}

/** What a guest and a hotel write to one another. */
export function GuestChat({ navigation }: ScreenProps<'GuestChat'>) {
  const { bar } = useLook();
  const { openThread: appId, openChatWindowAction: request, threads } = useAppSelector((state) => state.smooch);
  // Undefined both without an open chat and when the store holds no thread under that id; an empty
  // page is drawn then.
  const thread = appId ? threads[appId] : undefined;
  useWindowStatus(appId);
  // Nothing of it stays on the screen of whoever comes next.
  useChanged(appId, (id) => !id && navigation.goBack());

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: bar }]}>
      <StatusBarStyle screenName="guest-chat" backgroundColor={bar} />
      <TopBar
        primaryColor={bar}
        title={request?.smoochConversationHeader || ''}
        checkFunctionBeforeBack={() => navigation.goBack()}
      />
      {appId && thread && request ? (
        <Conversation key={appId} appId={appId} thread={thread} request={request} />
      ) : (
        <View style={styles.page} />
      )}
    </SafeAreaView>
  );
}
