import type { BrandImages } from '#/theme/image-registry';
import brandIcon from './brand_icon.svg';
import explorerBackground from './explorer_background.svg';
import goldCard from './membership_card_gold.svg';
import platinumCard from './membership_card_platinum.svg';
import redCard from './membership_card_red.svg';
import silverCard from './membership_card_silver.svg';
import titaniumCard from './membership_card_titanium.svg';
import promo1 from './promo1.svg';
import promo2 from './promo2.svg';
import promo3 from './promo3.svg';

/** The pictures in which Solvera Hotels differs. */
export const brandImages = {
  halfPageImagePromotions: [{ promotion_image: promo1 }, { promotion_image: promo2 }, { promotion_image: promo3 }],
  useLobbyLogoInLoginOption: true,
  brandIcon,
  aboutBrandIcon: brandIcon,
  explorerBackground,
  silverCard,
  goldCard,
  platinumCard,
  titaniumCard,
  redCard,
} satisfies BrandImages;
