/** How the hotel's room controls look. */
export const controlColors = {
  app_home_text_top_nav: '#FFFFFF',
  app_home_selection_header_color: '#F1ECE0',
  app_home_tvremote_bg_color: '#2C2C2D',
  app_home_tvremote_icon_color: '#F1E9D2',
  app_home_controller_button_color: '#2C2C2D',
  app_home_controller_button_border: '#C9A227',
  app_home_controller_button_on: '#2C2C2D',
  app_home_controller_button_off: '#EDE7DA',
  app_home_controller_icon_on: '#E3D08A',
  app_home_controller_icon_off: '#2C2C2D',
  app_feature_lighting_panel_highlight_animation: { enable: true, color: 'rgba(201, 162, 39, 0.45)' },
  auto_expand_lighting_zones: '1',
  app_home_controller_tab_scenes: [
    { language: 'default', name: 'Scenes' },
    { language: 'fr', name: 'Ambiances' },
    { language: 'ar', name: 'الأجواء' },
  ],
  app_home_controller_tab_zones: [
    { language: 'default', name: 'Lights' },
    { language: 'fr', name: 'Lumières' },
    { language: 'ar', name: 'الأضواء' },
  ],
};
