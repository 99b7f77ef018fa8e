/*
 * Draws the icon of a bottom tab in the colour it is handed. TabIcon first looks for a picture of
 * the brand's own and otherwise takes a glyph; just the glyph of MessageList is wrapped in
 * WithUnreadBadge. That wrapper reads the unread count and two sets of presets from the store, and
 * leaves the choice of its colours to badgeColors.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { unreadIn } from '#/chat/guest/guest-chat-slice';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { color as palette } from '#/theme/color';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import { typography } from '#/theme/typography';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './BottomTabs.styles';
import { badgeColors, type TabName } from './tab-looks';

interface TabIconProps {
  tab: TabName;
  /** The brand's own colour unless the presets give one. */
  color?: string;
  isFocused: boolean;
}

const glyphs = {
  Home: { name: 'compass', size: 24 },
  MainLobby: { name: 'bed', size: 21 },
  MessageList: { name: 'comments', size: 24 },
  UserProfile: { name: 'user', size: 23 },
};

/** Two brands draw some of their tabs themselves. */
const pictures: Partial<Record<string, Partial<Record<TabName, { source: Picture; size: number }>>>> = {
  ormund: {
    MainLobby: { source: imageRegistry.ormundHome, size: 31 },
    MessageList: { source: imageRegistry.ormundMessageIcon, size: 30 },
    UserProfile: { source: imageRegistry.ormundProfileIcon, size: 25 },
  },
  skyrill: { MainLobby: { source: imageRegistry.skyrillHome, size: 31 } },
};

/** The chat messages that nobody has read yet. */
export const countMessage = ({ smooch }: Pick<RootState, 'smooch'>) => unreadIn(smooch.conversationsPayload);

function WithUnreadBadge({
  isFocused,
  iconColor,
  children,
}: {
  isFocused: boolean;
  iconColor: string;
  children: ReactNode;
}) {
  const count = useAppSelector(countMessage);
  const property = useAppSelector((state) => state.property.presets);
  const brand = useAppSelector((state) => state.brand.presets);
  // The icon's colour goes along because badgeColors compares it with the presets to find which
  // menu's badge colour applies.
  const colors = badgeColors({ property, brand, isFocused, iconColor });
  // With nothing unread the icon stands alone; 99 is shown as it is, while 100 becomes "99+" and
  // takes the longCount style as well.
  return (
    <View>
      {children}
      {count > 0 && (
        <View style={[styles.badge, { backgroundColor: colors.background }]}>
          <Text style={[styles.count, count > 99 && styles.longCount, { color: colors.text }]}>
            {count > 99 ? '99+' : count}
          </Text>
        </View>
      )}
    </View>
  );
}

export function TabIcon({ tab, color = palette.primary, isFocused }: TabIconProps) {
  // A brand without an entry, or a tab that its entry leaves out, ends in undefined and so in the
  // glyph: skyrill has a picture for MainLobby alone.
  const picture = pictures[typography.style.bottomBar.icon ?? '']?.[tab];
  if (picture) {
    const box = { width: picture.size, height: picture.size };
    return <ImagesComponent source={picture.source} style={box} resizeMode="contain" tintColor={color} />;
  }
  const glyph = <Icon {...glyphs[tab]} color={color} />;
  if (tab !== 'MessageList') return glyph;
  return (
    <WithUnreadBadge isFocused={isFocused} iconColor={color}>
      {glyph}
    </WithUnreadBadge>
  );
}
