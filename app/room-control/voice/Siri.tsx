/*
 * Draws the page from the node in the route's params: texts from the node's information, colors
 * from `useVoiceLook`. A single button serves two stages that `isAdded` tells apart: first it adds
 * the phone's shortcut, and once that is there it opens the list of phrases. The state is asked of
 * the phone on mounting and set again after each attempt to add.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { fieldOf } from '#/core/presets';
import { translate } from '#/i18n/translate';
import { nodePicture } from '#/lobby/services/node-picture';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { voiceShortcuts } from '#/platform/kits/voice-shortcuts';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { getScreenHeight, listEnd } from '#/theme/metrics';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { ParallaxScrollView } from '#/widgets/ParallaxScrollView';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { styles } from './Siri.styles';
import { useVoiceLook } from './voice-look';

/**
 * Worked out once, when the module loads, so turning the phone later doesn't change it.
 */
const PICTURE_HEIGHT = getScreenHeight() * 0.3;

/** Explains how to speak to the room, and adds the phone's shortcut for it. */
export function Siri({ navigation, route }: ScreenProps<'Siri'>) {
  // The params may be missing altogether; each use of `node` below has to allow for that.
  const { node, parent, isBrandLobby } = route.params ?? {};
  const [isAdded, setAdded] = useState(false);
  // For any node that isn't a property, a missing one included, the bar takes the brand's color.
  const look = useVoiceLook(node, isBrandLobby, node?.resource_type !== 'Property');
  const title = (parent ?? node)?.title ?? '';
  const picture = nodePicture(node ?? {});
  // A missing or empty field becomes an empty string, so the `||` defaults in `press` take over
  // and a missing `hideTitle` leaves the heading visible.
  const told = (field: string) => String(fieldOf(node?.data?.information, field) || '');

  // If the phone can't answer, the error is swallowed and `isAdded` stays false, so the page goes
  // on offering to add the shortcut.
  useEffect(() => {
    voiceShortcuts.isAdded().then(setAdded, () => {});
  }, []);

  async function press() {
    // The node, title and lobby flag go along because the list has no other source for its title
    // and colors.
    if (isAdded) return navigate('SiriList', { node, title, isBrandLobby });
    const shortcut = {
      title: told('activation_instruction') || 'Perform room voice commands.',
      activityType: '',
      suggestedInvocationPhrase: told('activation_words') || 'Talven',
    };
    // The label changes only when `add` has resolved, and by its result: after a false one the
    // next press tries again.
    setAdded(await voiceShortcuts.add(shortcut));
  }

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: look.barColor }]}>
      <StatusBarStyle screenName="siri-list" backgroundColor={look.barColor} />
      <TopBar {...look.bar} leftTitle={title} navigation={navigation} />
      <ParallaxScrollView
        backgroundColor={look.background}
        parallaxHeaderHeight={node?.picture?.url ? PICTURE_HEIGHT : 0}
        parallaxHeader={picture && <ImagesComponent source={picture} color={look.icon} style={styles.picture} />}
      >
        <View style={[styles.page, listEnd]}>
          {!told('hideTitle') && (
            <AppText noTranslate role="heading" preset="LOBBY_ROW_TITLE" color={look.title} style={styles.text}>
              {node?.title}
            </AppText>
          )}
          <AppText noTranslate preset="GUEST_REQ_SUBTITLE" color={look.subtitle} style={styles.text}>
            {told('activation_description')}
          </AppText>
          <AppButton
            preset="ROUNDED_BUTTON"
            label={translate(isAdded ? 'SIRI' : 'ADD_TO_SIRI')}
            noTranslateText
            bgColor={color.black}
            textButtonColor={color.white}
            image={{ source: imageRegistry.siriIcon }}
            disabled={!isAdded && !voiceShortcuts.isAvailable}
            style={!isAdded && !voiceShortcuts.isAvailable && styles.resting}
            onPress={press}
          />
        </View>
      </ParallaxScrollView>
    </SafeAreaView>
  );
}
