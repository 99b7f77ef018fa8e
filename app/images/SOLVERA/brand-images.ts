import brandIcon from '#/images/SOLVERA/brand_icon.svg';
import explorerBackground from '#/images/SOLVERA/explorer_background.svg';
import goldCard from '#/images/SOLVERA/membership_card_gold.svg';
import platinumCard from '#/images/SOLVERA/membership_card_platinum.svg';
import redCard from '#/images/SOLVERA/membership_card_red.svg';
import silverCard from '#/images/SOLVERA/membership_card_silver.svg';
import titaniumCard from '#/images/SOLVERA/membership_card_titanium.svg';
import promo1 from '#/images/SOLVERA/promo1.svg';
import promo2 from '#/images/SOLVERA/promo2.svg';
import promo3 from '#/images/SOLVERA/promo3.svg';
import type { BrandImages } from '#/theme/image-registry';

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
