/*
 * Shows one node as a page to read, with a picture that scrolls away above a title and a formatted
 * text. The node arrives through the route, and colours come from the presets of the hotel or of
 * the level in use. The guest's pairing code is filled into the text before MarkDownView draws it.
 * NodeScreen supplies the bar and ParallaxScrollView the moving header.
 */
import { View } from 'react-native';
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { nodePicture } from '#/lobby/services/node-picture';
import { fillPairingCode, pairingCode } from '#/lobby/services/pairing-code';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { getScreenHeight, listEnd } from '#/theme/metrics';
import { setBackgroundColorPreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { ParallaxScrollView } from '#/widgets/ParallaxScrollView';
import { STAY_ICONS } from '#/widgets/top-bar/top-bar-buttons';
import { MarkDownView } from '#/widgets/web-pages/MarkDownView';
import { froalaCss } from '#/widgets/web-pages/web-fonts';
import { styles } from './FullPage.styles';
import { NodeScreen } from './NodeScreen';

export interface FullPageParams {
  node: GuestServiceNode;
  parent?: Partial<GuestServiceNode> | null;
  presets?: Presets | null;
  /** The route that the way back leads to, in place of the screen before. */
  backTo?: string;
}

/**
 * Applies when the node's picture has a url. Otherwise the header's height is 0 and the article
 * starts right below the bar.
 */
const HEADER_HEIGHT = getScreenHeight() * 0.4;

/**
 * Replaces the five characters that HTML treats specially by their decimal references, so &
 * becomes &#38; and < becomes &#60;. The text is walked through once, so the ampersands that it
 * writes are not escaped again.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** A page that the hotel wrote: its picture, its title and its text. */
export function FullPage({ navigation, route }: ScreenProps<'FullPage'>) {
  // The route may come without params, so each field can be undefined here, and the code below has
  // to keep reading node with optional chaining.
  const { node, parent, presets, backTo }: Partial<FullPageParams> = route.params ?? {};
  const isOfProperty = node?.resource_type === 'Property';
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state)) || color.white;
  // The hotel's own presets colour the bar when the node is of type Property and the company app
  // is switched off. In the other cases switchLevelPresets picks them from the state.
  const barColor = useAppSelector((state) => {
    const source = isOfProperty && !config.enableCompanyApp ? state.property.presets : switchLevelPresets(state);
    return String(source?.app_top_nav_bg_color || color.primary);
  });
  // The body is drawn as HTML, so the code is escaped first and cannot turn into markup. List
  // fills the same code into plain text and leaves it unescaped, since entities would be shown
  // there as typed.
  const body = fillPairingCode(node?.data?.body, escapeHtml(useAppSelector(pairingCode)));
  const picture = nodePicture(node ?? {});

  // The stay icons appear for a Property node and for one without a type; nodes of other types get
  // an empty set. A node can drop its heading through data.hide_title, while the bar still shows
  // its title.
  return (
    <NodeScreen
      screenName="full-page"
      barColor={barColor}
      leftTitle={node?.title}
      icons={isOfProperty || !node?.resource_type ? STAY_ICONS : []}
      resourceType={node?.resource_type}
      backTo={backTo}
      navigation={navigation}
    >
      <ParallaxScrollView
        backgroundColor={background}
        parallaxHeaderHeight={node?.picture?.url ? HEADER_HEIGHT : 0}
        parallaxHeader={picture && <ImagesComponent source={picture} style={styles.picture} />}
      >
        <View style={[styles.article, listEnd, { backgroundColor: background }]}>
          {!node?.data?.hide_title && (
            <AppText
              noTranslate
              role="heading"
              preset="LOBBY_ROW_TITLE"
              color={String(presets?.app_use_text_titles || color.darkGrayColor)}
              style={[theme.title.xLarge, styles.title, typography.style.webView.titleStyle]}
            >
              {node?.title}
            </AppText>
          )}
          <View style={styles.body}>
            <MarkDownView body={body} pureCSS={froalaCss()} node={node} parent={parent} presets={presets} />
          </View>
        </View>
      </ParallaxScrollView>
    </NodeScreen>
  );
}
