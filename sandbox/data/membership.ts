import { qrPicture } from '../qr-picture';

const tier = (tier_color: string, name: string) => ({
  tier_color,
  tier_text_color: '#FFFFFF',
  image_url: `/pictures/${name}.svg`,
});

/** The brand's own programme, and what a member's card shows of it. */
export const programme = {
  enable: true,
  loyalty_type: 'membership_base_loyalty_program',
  enable_member_qr_code_note: true,
  enable_loyalty_logo: true,
  enable_tier_level: true,
  enable_points: true,
  enable_member_qr_code: true,
  enable_member_name: true,
  enable_member_number: true,
  enable_expiration: true,
  enable_member_expiration_date: true,
  enable_view_benefits: true,
  membership_card_backgrounds: [tier('#3E5C76', 'sailing'), tier('#7F7136', 'lighthouse')],
  loyalty_logo_urls: [
    { logo_url: '/pictures/solvera-logo-white.svg' },
    { logo_url: '/pictures/solvera-logo-white.svg' },
  ],
};

/** What a member's record says of a card with this number; the front desk scans its code. */
export const card = (membership_number: string, joined: string, until: string) => ({
  membership_number,
  membership_created_date: joined,
  membership_expired_date: until,
  qr_code_base64: qrPicture(membership_number),
});
