/*
 * Works out a screen's status bar: its background colour, whether it is hidden, and whether its
 * content is light, dark or left to the platform. The look is a single word, given by the caller
 * or else taken from the build's config through the group that lists the screen. The background
 * takes a separate path, through the hotel's and the brand's presets. Nothing is kept between
 * calls, so the result follows from the props, the config and the state.
 */
import { config } from '#/core/config';
import { switchLevelPresets } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { getPresetByKey } from '#/core/presets';
import { currentState } from '#/core/state/store';

/** The screens that wear one of the build's three looks; the others keep the platform's own. */
const groups: [look: string, screens: string[]][] = [
  [
    config.systemToolbarGroup1,
    [
      'about',
      'otp',
      'qr',
      'sign-up',
      'sign-up-success',
      'left-drawer',
      'right-drawer',
      'express-checkout',
      'setup-device-room',
      'folio',
      'fulfillment-webview',
      'full-page',
      'gallery',
      'guest-request-list',
      'home-brand',
      'main-lobby',
      'itinerary-spa',
      'curtain--modal',
      'fan-modal',
      'light-modal',
      'category-list',
      'list-node',
      'live-chat-webview',
      'message-list',
      'list-search-hotel',
      'list-search-hometown',
      'list-search-language',
      'list-search-nationality',
      'list-search-residence',
      'mobile-key',
      'my-request',
      'open-webview',
      'radio',
      'room-control',
      'spa-booker',
      'catelog-list',
      'store-list',
      'store-detail',
      'view-basket',
      'temperature-control',
      'tv-control',
      'email-preferences',
      'exp-cuisine',
      'room-preferences',
      'user-edit-address',
      'user-profile',
      'user-order-history',
      'unpair-to-room',
      'light-control',
      'temperature-control-user-profile',
      'select-hotel',
      'pair-room-page',
      'deposit-info-screen',
      'staff-connect',
      'chat-window',
      'key-quantity-screen',
      'add-credit-card',
      'popup-message',
      'account-deletion',
      'interactive-image',
      'webapp-webview',
    ],
  ],
  [
    config.systemToolbarGroup2,
    [
      'avatar',
      'email-login',
      'login-options',
      'multiple-account-dez',
      'send-email',
      'terms-of-service',
      'fixed-device',
    ],
  ],
  [config.systemToolbarGroup3, ['bypass-sign-up', 'waiting-page', 'landing-page']],
];

/**
 * Its keys are lower case, which is why the look is lowered before it is used as a key here.
 */
const CONTENT = { light: 'light-content', dark: 'dark-content' } as const;

/**
 * An empty `backgroundColor` or `barStyle` counts as not given, since both are tested with `||`.
 */
export interface StatusBarProps {
  screenName: string;
  backgroundColor?: string;
  /** "Light", "Dark" or "Hidden", in any letter case, in place of the screen's own look. */
  barStyle?: string;
  /** "Brand": the brand's colour, also inside a hotel. */
  resourceType?: string;
}

/**
 * Without a `state` the store is read at the moment of the call, which subscribes to nothing; a
 * component that must follow changes passes the state from its selector.
 */
export function statusBarLook(
  { screenName, backgroundColor, barStyle, resourceType }: StatusBarProps,
  state = currentState(),
) {
  // The first group that lists the screen decides. A screen in none of them gets undefined, which
  // ends as 'default' content and a bar that is hidden only on a fixed device.
  const look = barStyle || groups.find(([, screens]) => screens.includes(screenName))?.[0];
  const style = look?.toLowerCase();
  // For "Brand" the hotel's presets are withheld, so the lookup below has just the brand level and
  // black to go by.
  const property = resourceType === 'Brand' ? undefined : state.property.presets;
  // A new object on each call, so a selector built on it needs a shallow comparison to avoid
  // needless redraws.
  return {
    background:
      backgroundColor || getPresetByKey<string>(property, switchLevelPresets(state), 'app_top_nav_bg_color', '#000000'),
    isHidden: isFixedDevice(state) || style === 'hidden',
    content: style === 'light' || style === 'dark' ? CONTENT[style] : ('default' as const),
  };
}
