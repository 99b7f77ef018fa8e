import { useEffect } from 'react';
import { FlatList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getSmoochAppId, switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useChanged, useLastPress, useReportMounted } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { RefreshControl } from '#/platform/touch/pull-to-refresh';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { type Conversation, type ConversationsRequest, guestChatActions } from '../guest-chat-slice';
import { styles } from './ConversationList.styles';
import { ConversationRow } from './ConversationRow';
import { ListFooter } from './ListFooter';

/** Several taps open one chat. */
const OPENING_PAUSE = 2000;

const Line = () => <View style={styles.line} />;

/** The guest's chats: with the brand, with hotels, and those that hotels nearby offer. */
export function ConversationList({ route }: Pick<ScreenProps<'MessageList'>, 'route'>) {
  const dispatch = useAppDispatch();
  const presets = useAppSelector(switchLevelPresets);
  const barColor = getPresetByKey(null, presets, 'app_top_nav_bg_color', color.primary);
  const { conversationsPayload, messageListFetching, chatWindowStatus } = useAppSelector((state) => state.smooch);
  const load = (more?: ConversationsRequest) =>
    dispatch(guestChatActions.requestConversations({ requestNearestProperties: true, ...more }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once, when the screen opens
  useEffect(() => {
    load();
    dispatch(guestChatActions.setRefreshChatList(false));
  }, []);
  useReportMounted();
  useChanged(chatWindowStatus, (status) => {
    if (status === 'CLOSE') load();
  });

  const { pressed, press } = useLastPress<Conversation>(OPENING_PAUSE, (conversation) => {
    const { smooch_user_id, smooch_user_jwt, hotel_name, hotel_icon } = conversation;
    dispatch(
      guestChatActions.requestOpenChatWindow({
        smoochAppId: getSmoochAppId(conversation),
        smoochUserId: smooch_user_id ?? '',
        smoochJwtToken: smooch_user_jwt,
        smoochConversationHeader: hotel_name,
        smoochDisplayLogo: typeof hotel_icon === 'string' ? hotel_icon : '',
      }),
    );
    dispatch(guestChatActions.setRefreshChatList(true));
  });

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="message-list" backgroundColor={barColor} />
      <View style={styles.page}>
        <TopBar
          resourceType="Brand"
          title={translate('MESSAGES')}
          icons={route.name === 'MessageListFixedDeviceScreen' ? ['search-hotel'] : ['left-menu', 'search-hotel']}
        />
        <FlatList
          data={(conversationsPayload ?? []).filter(Boolean)}
          keyExtractor={({ property_id }) => String(property_id)}
          refreshControl={
            <RefreshControl refreshing={false} onRefresh={() => load({ refreshNearestProperties: true })} />
          }
          ItemSeparatorComponent={Line}
          renderItem={({ item }) => (
            <ConversationRow
              conversation={item}
              isPressed={item.property_id === pressed?.property_id}
              onPress={() => press(item)}
            />
          )}
          ListFooterComponent={ListFooter}
        />
      </View>
      {messageListFetching && (
        <BusyLayer
          color={getPresetByKey(null, presets, 'app_loading_icon_color', color.primary)}
          veil={color.blackOpacity20Percent}
        />
      )}
    </SafeAreaView>
  );
}
