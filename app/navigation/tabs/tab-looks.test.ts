/*
 * Checks from which set of presets tabColors, barColors and badgeColors take their colours, and
 * what they fall back on. Each table row hands over the sources and the colours expected from
 * them. Values such as "level bar" name their origin instead of a real colour, so a failed row
 * shows which source was taken.
 */
import { color } from '#/theme/color';
import { badgeColors, barColors, tabColors } from './tab-looks';

const level = {
  app_home_menu_icon_color: 'level home icon',
  app_home_menu_text_color: 'level home text',
  app_brand_menu_hover_icon: 'level brand hover',
  app_brand_menu_text_color: 'level brand text',
  app_brand_menu_bg_color: 'level bar',
  app_home_menu_bg_color: 'level home bar',
};
/**
 * The empty label counts as not set, so the first row gets "level home text". The missing icon
 * colour stays undefined, as icons aren't looked up in level once property is there.
 */
const property = { app_home_menu_hover_icon: 'hotel hover', app_home_menu_text_color: '' };

it.each([
  ['the hotel’s whole set', { property, level, isLobby: true }, false, { icon: undefined, label: 'level home text' }],
  ['the hotel’s hover colour', { property, level, isLobby: true }, true, { icon: 'hotel hover', label: 'hotel hover' }],
  ['the brand’s', { level, isLobby: false }, true, { icon: 'level brand hover', label: color.appBrandMenuHoverText }],
  ['the palette’s', { isLobby: false }, false, { icon: undefined, label: color.appBrandMenuTextColor }],
])('colours a tab with %s', (_, sources, isFocused, colors) => {
  expect(tabColors(sources, isFocused)).toEqual(colors);
});

// With property given, MainLobby gets "#ffffff" and not "level home bar", since the hotel's set is
// asked alone.
it.each([
  ['MainLobby', { property, level }, '#ffffff'],
  ['MainLobby', { level }, 'level home bar'],
  ['MessageList', { property, level }, 'level bar'],
  ['MessageList', {}, undefined],
  ['UserProfile', {}, color.appBrandMenuBgColor],
] as const)('colours the bar of %s with %j', (tab, presets, backgroundColor) => {
  expect(barColors(tab, presets)).toEqual({ backgroundColor, borderTopColor: 'transparent' });
});

const badges = {
  app_brand_menu_badge_highlight_color: 'red',
  app_home_menu_icon_color: 'grey',
  app_home_menu_badge_color: 'black',
  app_brand_menu_hover_badge: 'gold',
  app_brand_menu_hover_color: 'blue',
};
// "grey" equals app_home_menu_icon_color and leads to "black"; "pink" matches no icon colour and
// leads to "blue".
it.each([
  ['on the tab in front', { brand: badges, isFocused: true, iconColor: 'grey' }, { background: 'red', text: 'gold' }],
  [
    'on an icon of the lobby',
    { brand: badges, isFocused: false, iconColor: 'grey' },
    { background: 'red', text: 'black' },
  ],
  ['on any other icon', { brand: badges, isFocused: false, iconColor: 'pink' }, { background: 'red', text: 'blue' }],
  ['without presets', { isFocused: true, iconColor: 'pink' }, { background: 'pink', text: color.white }],
])('colours the badge %s', (_, sources, colors) => {
  expect(badgeColors(sources)).toEqual(colors);
});
