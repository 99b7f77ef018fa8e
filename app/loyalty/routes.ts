import { lazyScreen } from '#/navigation/lazy-screen';

declare module '#/navigation/screen-props' {
  interface RouteParams {
    /** How the payment has ended: "success", or another word; nothing while it is still to come. */
    MembershipPayment: { membershipPaymentStatus?: string };
  }
}

/** Route name → screen. */
export const loyaltyRoutes = {
  LoyaltyCard: lazyScreen(() => import('./card/LoyaltyCard').then((m) => m.LoyaltyCard)),
  MembershipQrScanner: lazyScreen(() => import('./visits/MembershipQrScanner').then((m) => m.MembershipQrScanner)),
  MembershipGuestProfile: lazyScreen(() =>
    import('./visits/MembershipGuestProfile').then((m) => m.MembershipGuestProfile),
  ),
  MembershipPayment: lazyScreen(() => import('./payment/MembershipPayment').then((m) => m.MembershipPayment)),
};
