/*
 * Joins the groups and the contacts in two tabs, each a list kept by its own usePages. Requests go
 * out as actions, answers come back through the store, and usePages gathers them into what is
 * shown. Between answers the lists are changed without a request: by news of messages, by messages
 * that were loaded, and by what the chat window and the settings hand back through callbacks. Each
 * such change goes through a function of room-lists, which finds the entry by its room. The search
 * field serves both tabs, but a search is sent for the open one only.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { barColors } from '#/chat/staff/pages/bar-colors';
import { StaffPage } from '#/chat/staff/pages/StaffPage';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { Tabs } from '#/widgets/Tabs';
import type { ChatContact, ChatRoom, ListRequest } from '../staff-chat-records';
import { staffChatActions } from '../staff-chat-slice';
import { ChatList } from './ChatList';
import { ChatRow } from './ChatRow';
import { type RoomUpdate, withNews, withSettings, withTime, withUnread } from './room-lists';
import { styles } from './StaffConnect.styles';
import { usePages } from './use-pages';

/** The staff's way to one another: the hotel's groups, and everybody who works there. */
export function StaffConnect({ navigation }: Pick<ScreenProps<'StaffConnect'>, 'navigation'>) {
  const dispatch = useAppDispatch();
  const chat = useAppSelector(({ staffMenus }) => staffMenus);
  // shallowEqual compares the colours one by one, so a new object with equal fields does not draw
  // the screen again.
  const { bar, busy, header } = useAppSelector(barColors, shallowEqual);
  const [index, setIndex] = useState(0);
  const [searchText, setSearchText] = useState('');

  const askGroups = (asked: ListRequest) => dispatch(staffChatActions.requestGroupsChat(asked));
  const askContacts = (asked: ListRequest) => dispatch(staffChatActions.requestContactList(asked));

  // The latest payload feeds both lists: its chat_room goes to the groups, its user to the
  // contacts.
  const groups = usePages<ChatRoom>(
    {
      page: chat.groupsChatPayload,
      items: chat.groupsChatPayload?.chat_rooms,
      latest: chat.latestChatGroupContactPayload?.chat_room,
      error: chat.groupsChatError,
      isFetching: chat.groupsChatFetching,
      asked: chat.groupsChatAction,
      request: askGroups,
    },
    'EMPTY_GROUP_CHAT_LIST',
  );
  const contacts = usePages<ChatContact>(
    {
      page: chat.contactListPayload,
      items: chat.contactListPayload?.contacts,
      latest: chat.latestChatGroupContactPayload?.user,
      error: chat.contactListError,
      isFetching: chat.contactListFetching,
      asked: chat.contactListAction,
      request: askContacts,
    },
    'EMPTY_CONTACT_LIST',
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once, when the screen opens
  useEffect(() => {
    askGroups({ page: 1 });
    askContacts({ page: 1 });
  }, []);

  // Takes over settings as well as unread counts; refreshContact below passes on the count alone.
  const refresh = (update: RoomUpdate) => groups.change((rooms) => withSettings(rooms, update));
  const refreshContact = (update: RoomUpdate) => contacts.change((people) => withUnread(people, update));

  // The record itself tells that there is news: the flag beside it falls within the same moment.
  useChanged(chat.triggerGroupsChatAction, (news) => {
    // News that is cleared becomes an empty record, and without a room id withNews returns the
    // list as it is. Both lists are tried, since the room may be a group's or a contact's.
    const { dataNotifications = {} } = news ?? {};
    groups.change((rooms) => withNews(rooms, dataNotifications));
    contacts.change((people) => withNews(people, dataNotifications));
  });
  useChanged(chat.getMessagePayload, (page) => {
    if (!page) return;
    // Loaded messages bring the room's count along: for room 7 with none left, unread turns to 0
    // in the list that holds it. A missing count is made 0 as well, because withUnread would
    // ignore undefined and leave the old number.
    const read = { chatRoomId: page.chat_room_id, unreadMessage: page.chat_room_unread ?? 0 };
    refresh(read);
    refreshContact(read);
  });

  function search(text: string) {
    setSearchText(text);
    // Page 1 makes the answer replace the list instead of extending it. In the contacts tab, "ann
    // " asks for page 1 with the search "ann", while the field keeps the space; an emptied field
    // leaves the search out altogether.
    (index === 0 ? askGroups : askContacts)({ page: 1, ...(text && { search: text.trim() }) });
  }

  const openGroup = ({ id: itemId, name: groupName }: ChatRoom) =>
    navigation.navigate('ChatWindow', {
      itemId,
      groupName,
      fromScreen: 'Group',
      onGoBack: refresh,
      // A new time changes the entry where it stands and does not move it up.
      updateTimeStamp: (update: RoomUpdate) => groups.change((rooms) => withTime(rooms, update)),
    });
  // A contact has two ids: the room's goes along as itemId, and contactId names the person even
  // where the two have no room yet.
  const openContact = ({ id: contactId, chat_room_id: itemId, name: groupName }: ChatContact) =>
    navigation.navigate('ChatWindow', {
      itemId,
      groupName,
      contactId,
      fromScreen: 'Contact',
      onGoBack: refreshContact,
      updateTimeStamp: (update: RoomUpdate) => contacts.change((people) => withTime(people, update)),
    });
  const openSettings = (item: ChatRoom) => navigation.navigate('OptionsGroupsChatModal', { item, onGoBack: refresh });

  // The order counts: search and the field's hint take index 0 for the groups.
  const tabs = [
    {
      key: 'groups',
      title: translate('REQUEST_GROUPS'),
      content: (
        <ChatList
          {...groups.list}
          tint={busy}
          renderItem={(room) => (
            <ChatRow entry={room} onPress={() => openGroup(room)} onMenu={() => openSettings(room)} />
          )}
        />
      ),
    },
    {
      key: 'contacts',
      title: translate('CONTACTS'),
      content: (
        <ChatList
          {...contacts.list}
          tint={busy}
          renderItem={(contact) => <ChatRow entry={contact} onPress={() => openContact(contact)} />}
        />
      ),
    },
  ];

  return (
    <StaffPage
      title={translate('STAFF_CONNECT')}
      searchHint={index === 0 ? 'SEARCH_BY_GROUP_NAME' : 'SEARCH_BY_USER_NAME'}
      searchText={searchText}
      onSearch={search}
      isBusy={chat.groupsChatFetching || chat.contactListFetching}
      onBack={() => navigation.goBack()}
    >
      <View style={[styles.tabs, { backgroundColor: header }]}>
        <Tabs tabs={tabs} index={index} onIndexChange={setIndex} color={bar} />
      </View>
    </StaffPage>
  );
}
