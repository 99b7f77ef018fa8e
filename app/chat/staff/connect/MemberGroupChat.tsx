/*
 * Shows the members of one group under a search field and a heading with the group's count.
 * Opening the screen and pulling the list down both go through load, which dispatches the request;
 * the answer comes back through memberGroupChatPayload in the store. The search works on the
 * members already there and sends nothing. The heading's count comes from the item handed over in
 * navigation, so neither searching nor loading changes it.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { barColors } from '#/chat/staff/pages/bar-colors';
import { ChatFace } from '#/chat/staff/pages/ChatFace';
import { StaffPage } from '#/chat/staff/pages/StaffPage';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { timeDifference } from '#/core/utils/time-windows';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import type { ChatRoomMember } from '../staff-chat-records';
import { staffChatActions } from '../staff-chat-slice';
import { ChatList } from './ChatList';
import { styles } from './MemberGroupChat.styles';

/**
 * last_request is in Unix seconds, so 100 is passed on as 100000 milliseconds; 0 or no value
 * leaves the time blank.
 */
const MemberRow = ({ avatar, online_status, name = '', role_name = '', last_request }: ChatRoomMember) => (
  <View style={styles.row}>
    <ChatFace avatar={avatar} isOnline={Boolean(online_status)} />
    <View style={styles.texts}>
      <AppText noTranslate preset="LIST_TITLE_MESSAGE" numberLines={2}>
        {name}
      </AppText>
      <AppText noTranslate preset="LIST_SUBTITLE_MESSAGE" numberLines={2} style={styles.small}>
        {`${translate('CONTACT_ROLE')} : ${role_name}`}
      </AppText>
    </View>
    <AppText noTranslate preset="LIST_TIME_MESSAGE" style={styles.time}>
      {last_request ? timeDifference(Date.now(), last_request * 1000) : ''}
    </AppText>
  </View>
);

/** Who reads a group, and when they were last there. */
export function MemberGroupChat({ navigation, route }: ScreenProps<'MemberGroupChat'>) {
  const dispatch = useAppDispatch();
  const { item } = route.params ?? {};
  const { memberGroupChatPayload, memberGroupChatFetching } = useAppSelector(({ staffMenus }) => staffMenus);
  // Picks a single field out of barColors, so the default comparison is enough; the screens that
  // take several fields at once pass shallowEqual.
  const busy = useAppSelector((state) => barColors(state).busy);
  const [searchText, setSearchText] = useState('');
  const load = () => dispatch(staffChatActions.requestMemberGroupChat({ data: { chatRoomId: item?.id ?? 0 } }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked for once, when the screen opens
  useEffect(() => {
    load();
  }, []);

  // An absent payload counts as no members, and that also selects the apology below instead of the
  // text for a search without a match.
  const { users = [] } = memberGroupChatPayload ?? {};
  const wanted = searchText.toUpperCase();
  // Upper case on both sides makes the search blind to case: "an" becomes "AN" and finds "Anna".
  // Members without a name match no search, and an empty search gives back the whole list.
  const found = wanted ? users.filter(({ name }) => name?.toUpperCase().includes(wanted)) : users;
  return (
    <StaffPage
      title={item?.name || 'Group Member'}
      searchHint="SEARCH_BY_USER_NAME"
      searchText={searchText}
      onSearch={setSearchText}
      isBusy={memberGroupChatFetching}
      onBack={() => navigation.goBack()}
    >
      <View style={styles.header}>
        <AppText noTranslate preset="LIST_TITLE_MESSAGE" style={styles.headerText}>
          {`${translate('MEMBERS')} (${item?.member_count ?? 0})`}
        </AppText>
      </View>
      <ChatList
        items={found}
        isFetching={memberGroupChatFetching}
        emptyText={
          users.length
            ? translate('EMPTY_CONTACT_LIST')
            : translate('WE_ARE_SORRY_BUT_SOMETHING') + translate('OR_PULL_TO_REFRESH')
        }
        tint={busy}
        renderItem={(member) => <MemberRow {...member} />}
        onRefresh={load}
      />
    </StaffPage>
  );
}
