/*
 * Builds the three consent switches from one recipe, which differ in the account flag they read
 * and the row they draw.
 */
import {
  ToggleSwitchNewsletterSubscribe,
  ToggleSwitchPartnerOffer,
  ToggleSwitchSubscribeOffer,
} from '#/profile/OptInSwitches';
import type { FieldKind } from '../form-field';

type Flag = 'subscribe_offers' | 'subscribe_newsletter' | 'partner_offers';

/**
 * A moved switch wins even when it was moved to false, since ?? passes over null and undefined
 * alone. Without an account the answer is false.
 */
const optIn = (flag: Flag, Row: typeof ToggleSwitchSubscribeOffer): FieldKind<boolean | undefined> => ({
  isFree: true,
  /** What the switch shows: the account's flag until it is moved. */
  answer: (_field, moved, { accountInfo }) => ({ value: moved ?? accountInfo?.[flag] === true }),

  Field: ({ field, onChange, form }) => <Row data={field} accountInfo={form.accountInfo} callBackToggle={onChange} />,
});

export const subscribeOffers = optIn('subscribe_offers', ToggleSwitchSubscribeOffer);
export const subscribeNewsletter = optIn('subscribe_newsletter', ToggleSwitchNewsletterSubscribe);
export const partnerOffers = optIn('partner_offers', ToggleSwitchPartnerOffer);
