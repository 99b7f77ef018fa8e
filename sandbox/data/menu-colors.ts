/** The tab bar and the side menu, alike at the brand's level and in each hotel. */
const tabs = (level: 'brand' | 'home') => ({
  [`app_${level}_menu_bg_color`]: '#2C2C2D',
  [`app_${level}_menu_top_border_color`]: '#2C2C2D',
  [`app_${level}_menu_icon_color`]: '#D9D3C4',
  [`app_${level}_menu_text_color`]: '#D9D3C4',
  [`app_${level}_menu_hover_icon`]: '#E3D08A',
  [`app_${level}_menu_hover_text`]: '#E3D08A',
  [`app_${level}_menu_badge_color`]: '#FFFFFF',
});

export const menuColors = {
  ...tabs('brand'),
  ...tabs('home'),
  app_brand_menu_badge_highlight_color: '#B3261E',
  app_brand_menu_hover_badge: '#FFFFFF',
  app_left_menu_icon_color: '#8A7B3C',
};
