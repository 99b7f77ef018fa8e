/*
 * Lists the room's voice commands, each with its sign, title and first phrase, and shows above
 * them the phrase that was just heard. The commands come from `getSiriCommands`, the colors from
 * `useVoiceLook`, and the heard phrase from a listener that lives as long as the page.
 */
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getImageUrl } from '#/core/backend/image-url';
import { config } from '#/core/config';
import { isValidURL } from '#/core/utils/links';
import type { ScreenProps } from '#/navigation/screen-props';
import { voiceShortcuts } from '#/platform/kits/voice-shortcuts';
import { listEnd } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './Siri.styles';
import { getSiriCommands, type SiriCommand } from './voice-commands';
import { useVoiceLook } from './voice-look';

/**
 * Milliseconds for which a heard phrase stays above the list.
 */
const SHOWN_FOR = 1500;

/** The phrase that has just been spoken. Whatever it does, the app does everywhere. */
function useHeardPhrase() {
  const [phrase, setPhrase] = useState('');
  useEffect(() => {
    // With voice commands switched off in the config nothing is subscribed, and the phrase stays
    // empty.
    if (!config.enableSiri) return;
    // What `onActivity` returns goes to React as the effect's cleanup, so the listener ends with
    // the page. An activity without commands leaves the phrase as it is.
    return voiceShortcuts.onActivity(({ userInfo }) => userInfo?.commands && setPhrase(userInfo.commands));
  }, []);
  // A different phrase clears the running timer and gets its full time. The same phrase heard
  // again changes no state, so the time still counts from the first.
  useEffect(() => {
    if (!phrase) return;
    // The empty string is the argument that the timer hands to `setPhrase`.
    const timer = setTimeout(setPhrase, SHOWN_FOR, '');
    return () => clearTimeout(timer);
  }, [phrase]);
  return phrase;
}

/**
 * Draws a picture for the type "Graphic" and a font icon for any other type. Without a valid
 * address, or without a type or icon name, it draws nothing, and the row keeps its colored square.
 */
function Sign({ iconType, url, fontIcon, color }: SiriCommand['icon'] & { color?: string }) {
  if (iconType !== 'Graphic') return iconType && fontIcon ? <Icon name={fontIcon} size={20} color={color} /> : null;
  return isValidURL(url) ? (
    <ImagesComponent source={{ uri: getImageUrl(url ?? '') }} color={color} style={styles.picture} />
  ) : null;
}

/** What can be said in this room. */
export function SiriList({ navigation, route }: ScreenProps<'SiriList'>) {
  const { node, title, isBrandLobby } = route.params ?? {};
  // Read once on mounting and not subscribed to: a change in the room's components shows when the
  // page is opened anew.
  const [commands] = useState(() => getSiriCommands());
  const heard = useHeardPhrase();
  // A node without a resource type counts as the brand's here.
  const look = useVoiceLook(node, isBrandLobby, node?.resource_type === 'Brand' || !node?.resource_type);
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: look.barColor }]}>
      <StatusBarStyle screenName="list-node" backgroundColor={look.barColor} />
      <TopBar {...look.bar} leftTitle={title} navigation={navigation} />
      <FlatList
        data={commands}
        keyExtractor={(_, position) => String(position)}
        style={{ backgroundColor: look.background }}
        contentContainerStyle={listEnd}
        ListHeaderComponent={
          heard ? (
            <AppText noTranslate style={styles.heard}>
              {heard}
            </AppText>
          ) : null
        }
        renderItem={({ item }) => (
          <View style={styles.row}>
            <View style={[styles.icon, { backgroundColor: look.iconBackground }]}>
              <Sign {...item.icon} color={look.icon} />
            </View>
            <AppText noTranslate color={look.rowTitle} style={styles.title}>
              {item.title}
            </AppText>
            <AppText noTranslate color={look.subtitle} style={styles.phrase}>
              {`"${[item.keywords].flat()[0] || '-'}"`}
            </AppText>
          </View>
        )}
      />
    </SafeAreaView>
  );
}
