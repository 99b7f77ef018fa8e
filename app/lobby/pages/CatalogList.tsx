/*
 * Shows a catalogue's sections one below the other and lets the reader jump to any of them. Each
 * section records its top when it is laid out, and `scrollTo` uses these records. In landscape the
 * jump comes from the index at the side; otherwise a round button opens a picker that calls back
 * with the chosen section. Sections are worked out once, so their ids stay the same for the list,
 * the index and the records.
 */
import { useRef, useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { nodePicture } from '#/lobby/services/node-picture';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth } from '#/theme/metrics';
import { hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { hotelBarColor } from './bar-color';
import { styles } from './CatalogList.styles';
import { type CatalogSection, catalogSections } from './catalog-sections';
import { NodeScreen } from './NodeScreen';

export interface CatalogParams {
  node: GuestServiceNode;
}

/**
 * Measured once, when the module loads, so a later turn of the screen doesn't change it.
 */
const PICTURE = getScreenHeight() * 0.15;
/**
 * Gives the button's width, height and radius; on a narrow screen the minimum of 48 in the styles
 * takes over: 360 * 0.11 is 39.6.
 */
const BUTTON = getScreenWidth() * 0.11;

const { catalogList } = typography.style;

/**
 * Title and subtitle are independent: `hide_title` drops the title alone, and an empty subtitle
 * takes no room.
 */
function CatalogRow({ node }: { node: GuestServiceNode }) {
  const presets = useAppSelector(({ property }) => property.presets);
  // Without a picture nothing is drawn in its place, and the texts take the row's whole width.
  const picture = nodePicture(node);
  return (
    <View style={styles.row}>
      {picture && <ImagesComponent source={picture} style={[styles.picture, { width: PICTURE, height: PICTURE }]} />}
      <View style={styles.texts}>
        {!node.data?.hide_title && (
          <AppText
            noTranslate
            numberLines={1}
            color={hotelColor(presets, 'app_home_list_item_title_color', color.primary)}
            style={[theme.title.medium, catalogList.titleStyle]}
          >
            {node.title}
          </AppText>
        )}
        {node.subtitle ? (
          <AppText
            noTranslate
            color={hotelColor(presets, 'app_home_list_item_subtitle_color', color.primary)}
            style={[theme.regular.normal, catalogList.itemListText]}
          >
            {node.subtitle}
          </AppText>
        ) : null}
      </View>
    </View>
  );
}

/** The sections' titles, beside the list on a tablet held in landscape. */
function SideIndex({ sections, onPress }: { sections: CatalogSection[]; onPress: (id: string) => void }) {
  const barColor = useAppSelector(hotelBarColor);
  // With `||`, an empty preset gives white as well as a missing one.
  const ink = useAppSelector(({ property }) => String(property.presets?.app_home_text_top_nav || color.white));
  return (
    <ScrollView style={[styles.index, { backgroundColor: barColor }]}>
      {sections.map(({ id, title }) => (
        <TouchableOpacity key={id} role="button" onPress={() => onPress(id)} style={styles.entry}>
          <AppText noTranslate upperCase preset="LOBBY_ROW_HEAD_TITLE" fontWeight="600" color={ink}>
            {title}
          </AppText>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

/** A menu to read: what the hotel serves, in sections. */
export function CatalogList({ navigation, route }: ScreenProps<'CatalogList'>) {
  // The route may come without params, so `node` can be undefined from here on.
  const { node }: Partial<CatalogParams> = route.params ?? {};
  // The initializer runs on the first render only. New params for a mounted screen don't rebuild
  // the sections.
  const [sections] = useState(() => catalogSections(node));
  const list = useRef<ScrollView>(null);
  // The top of each section by its id, within the scrolled content. A ref, because recording a top
  // needs no new render.
  const tops = useRef<Record<string, number>>({});
  const presets = useAppSelector(({ property }) => property.presets);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const barColor = useAppSelector(hotelBarColor);
  const buttonColor = hotelColor(presets, 'app_home_color_primary', color.primary);
  const title = node?.title ?? '';
  // A single section needs no jump, and in landscape the index does the button's work. The same
  // flag adds the space under the list, so the two come and go together.
  const hasButton = sections.length > 1 && !isLandscape;

  // A section not yet laid out has no top, and the list then goes to its start. If the list is
  // gone, nothing happens.
  const scrollTo = (id: string) => list.current?.scrollTo({ y: tops.current[id] ?? 0, animated: true });
  // The picker gets the same sections as the list, so the id that it hands back has a record in
  // `tops`.
  const openSections = () =>
    navigation.navigate('AppPickerCategory', {
      presets,
      title,
      dataSource: sections,
      // This function travels in the params and works on this screen's refs, so it has an effect
      // only while the list is mounted.
      onPress: ({ id }: CatalogSection) => scrollTo(id),
    });

  return (
    <NodeScreen screenName="catelog-list" barColor={barColor} leftTitle={title} navigation={navigation}>
      <View style={styles.body}>
        {isLandscape && <SideIndex sections={sections} onPress={scrollTo} />}
        <ScrollView
          ref={list}
          bounces={false}
          overScrollMode="never"
          style={isLandscape ? styles.besideIndex : styles.list}
          contentContainerStyle={hasButton && styles.aboveButton}
        >
          {sections.map(({ id, title: heading, data }) => (
            <View
              key={id}
              onLayout={({ nativeEvent }) => {
                // Layout is reported again when it changes, so the tops stay right after the
                // screen is turned. A section at 640 is scrolled to 640.
                tops.current[id] = nativeEvent.layout.y;
              }}
            >
              <AppText
                noTranslate
                upperCase
                role="heading"
                color={hotelColor(presets, 'app_home_menu_category', color.ratingColor)}
                style={[theme.title.large, styles.heading, catalogList.titleStyle]}
              >
                {heading}
              </AppText>
              {data.map((child, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a dish may stand in a section twice
                <View key={index} style={index > 0 && styles.parted}>
                  <CatalogRow node={child} />
                </View>
              ))}
            </View>
          ))}
        </ScrollView>
        {hasButton && (
          <TouchableOpacity
            role="button"
            aria-label={title}
            aria-haspopup="menu"
            onPress={openSections}
            style={[
              styles.button,
              { width: BUTTON, height: BUTTON, borderRadius: BUTTON / 2, backgroundColor: buttonColor },
            ]}
          >
            <Icon name="book" size={BUTTON * 0.5} color={color.snow} />
          </TouchableOpacity>
        )}
      </View>
      <AppButton
        preset="FULL_WIDTH_BUTTON"
        label="BACK"
        uppercase
        size="100%"
        bgColor={buttonColor}
        resourceType="Property"
        onPress={() => navigation.goBack()}
      />
    </NodeScreen>
  );
}
