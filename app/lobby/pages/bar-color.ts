import type { GuestServiceNode } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';
import { color } from '#/theme/color';

type Page = Pick<GuestServiceNode, 'resource_type'>;

/** The bar over a hotel's own page is the hotel's, over any other the brand's. */
export const barColorOf =
  (node?: Page) =>
  ({ property, brand }: RootState) =>
    String((node?.resource_type === 'Property' ? property : brand).presets?.app_top_nav_bg_color || color.primary);

/** Some pages always wear the hotel's. */
export const hotelBarColor = ({ property }: RootState) =>
  String(property.presets?.app_top_nav_bg_color || color.primary);
