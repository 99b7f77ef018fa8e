/*
 * Lays out a service's page: picture, titles and the caller's children in one scroll view, with a
 * large button fixed below. In portrait the picture scrolls with the content, in landscape it
 * stands beside it. On iOS the scrolling part is a ParallaxScrollView, elsewhere a plain
 * ScrollView; both share one ref. Through the page's own ref a caller can scroll to a part of the
 * children, which relies on the picture's height being counted exactly as it is drawn.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { KeyboardAvoidingView, ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useKeyboardShown } from '#/core/screen-hooks';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { getKeyboardVerticalOffset } from '#/core/utils/device-tests';
import { nodePicture } from '#/lobby/services/node-picture';
import { platformName } from '#/platform/device/device';
import { color } from '#/theme/color';
import { buttonStylePreset, hotelColor, setBackgroundColorPreset } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { ParallaxScrollView } from '#/widgets/ParallaxScrollView';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { STAY_ICONS } from '#/widgets/top-bar/top-bar-buttons';
import { PICTURE_HEIGHT, styles } from './ServicePage.styles';

export interface PageHandle {
  /** Brings a part of the page to its top. */
  show: (part?: View | null) => void;
}

interface Props {
  ref?: Ref<PageHandle>;
  node?: GuestServiceNode;
  /**
   * The icons and the colour are left out because the page sets them itself.
   */
  bar: Omit<Parameters<typeof TopBar>[0], 'icons' | 'primaryColor'>;
  /** At the bottom, as wide as the screen. Its label is shown as it is. */
  button: { label: string; onPress: () => void; testID?: string };
  isBusy?: boolean;
  children: ReactNode;
}

/** The page of a service that asks for something: its picture and title, what it asks, and one large button. */
export function ServicePage({ ref, node, bar, button, isBusy, children }: Props) {
  // The button is taken away while the keyboard is up, leaving that height to the fields.
  const isKeyboardShown = useKeyboardShown();
  const presets = useAppSelector(({ property }) => property.presets);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state)) || color.white;

  const tint = (key: string) => hotelColor(presets, key, color.primary);
  // The bar and the safe area need a real colour, so any empty answer from hotelColor is replaced
  // here.
  const barColor = tint('app_top_nav_bg_color') || color.primary;

  // Null without a picture url, which the code below relies on for both the placing and the
  // height.
  const picture = node?.picture?.url ? (
    <ImagesComponent source={nodePicture(node)} style={isLandscape ? styles.pictureBeside : styles.pictureAbove} />
  ) : null;

  // The height that lies above the content inside the scroll view. Beside the content, or without
  // a picture, it adds nothing.
  const pictureHeight = picture && !isLandscape ? PICTURE_HEIGHT : 0;
  const list = useRef<ScrollView>(null);
  // The root that parts are measured against. The picture lies outside it, so a measured y does
  // not include the picture's height.
  const page = useRef<View>(null);
  // Given no dependency list, the handle is renewed after each render, so show works with the
  // current pictureHeight after a turn of the screen.
  useImperativeHandle(ref, () => ({
    show(part) {
      if (!page.current) return;
      // A part that starts 250 below the content's top, under a picture of 320, scrolls to 570; in
      // landscape it scrolls to 250. A null or missing part is ignored.
      part?.measureLayout(page.current, (_x, y) => list.current?.scrollTo({ y: pictureHeight + y }));
    },
  }));

  // On Android a view that only lays out its children may be flattened away, and measureLayout
  // would then have no native view to measure against; collapsable={false} prevents that.
  const content = (
    <View ref={page} collapsable={false} style={[styles.content, { backgroundColor: background }]}>
      <View style={styles.titles}>
        <AppText noTranslate role="heading" preset="GUEST_REQ_TITLE" color={tint('app_home_list_item_title_color')}>
          {node?.title}
        </AppText>
        {node?.subtitle ? (
          <AppText
            noTranslate
            preset="GUEST_REQ_SUBTITLE"
            numberLines={2}
            color={tint('app_home_list_item_subtitle_color')}
            style={typography.style.guestRequestList.subTitle}
          >
            {node.subtitle}
          </AppText>
        ) : null}
      </View>
      {children}
    </View>
  );

  // The plain ScrollView lets a tap reach a button or field while the keyboard is open, instead of
  // spending that tap on closing it. The button comes after the KeyboardAvoidingView, so the
  // padding for the keyboard does not move it.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="guest-request-list" />
      <TopBar {...bar} icons={STAY_ICONS} primaryColor={barColor} />
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={getKeyboardVerticalOffset()}
        style={[styles.page, { backgroundColor: background }, isLandscape && styles.sideBySide]}
      >
        {isLandscape && picture}
        {platformName === 'ios' ? (
          <ParallaxScrollView
            ref={list}
            backgroundColor={background}
            parallaxHeader={!isLandscape && picture}
            parallaxHeaderHeight={pictureHeight}
          >
            {content}
          </ParallaxScrollView>
        ) : (
          <ScrollView ref={list} bounces={false} keyboardShouldPersistTaps="handled">
            {!isLandscape && picture}
            {content}
          </ScrollView>
        )}
      </KeyboardAvoidingView>
      {!isKeyboardShown && (
        <AppButton
          {...button}
          noTranslateText
          preset={
            buttonStylePreset() === 'SQUARE_ROUNDED_BUTTON' ? 'FULL_WIDTH_BUTTON_TOP_ROUNDED' : 'FULL_WIDTH_BUTTON'
          }
          uppercase={typography.style.enableUppercase}
          bgColor={tint('app_home_color_primary')}
        />
      )}
      {isBusy && <BusyLayer isPassable color={tint('app_loading_icon_color') || color.primary} />}
    </SafeAreaView>
  );
}
