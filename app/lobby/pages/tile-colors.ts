import type { GuestServiceNode } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';

const text = (value: unknown) => (value ? String(value) : undefined);

/** Whether a tile of a category wears the brand's colours. */
const isOfBrand = ({ resource_type: level = 'Brand' }: GuestServiceNode, isBrandLobby?: boolean) =>
  level === 'Brand' && Boolean(isBrandLobby);

/** On its picture a title may have another colour than on plain ground. */
export function titleColor(node: GuestServiceNode, isBrandLobby: boolean | undefined, { brand, property }: RootState) {
  const onPicture = node.icon?.url ? '_list_2_with_icon' : '';
  if (isOfBrand(node, isBrandLobby)) return text(brand.presets?.[`app_brand_list_item_title_color${onPicture}`]);
  const ofHotel = text(property.presets?.[`app_home_list_item_title_color${onPicture}`]);
  return ofHotel ?? (onPicture ? undefined : 'black');
}

/** The title below a picture, and the ground behind it. */
export function plainColors(node: GuestServiceNode, isBrandLobby: boolean | undefined, { brand, property }: RootState) {
  const ofBrand = isOfBrand(node, isBrandLobby);
  const key = ofBrand ? 'app_brand_list_icon_bg_color' : 'app_home_list_icon_bg_color';
  return {
    ground: text(property.presets?.[key]) ?? '#DBDBDB',
    title: ofBrand
      ? text(brand.presets?.app_brand_list_item_title_color)
      : (text(property.presets?.app_home_list_item_title_color) ?? 'black'),
  };
}
