/*
 * Describes actions shared between the core and the features, each as a function from its
 * arguments to the fields of the action. `defineActions` makes creators of them that also carry a
 * `type`, by which `root.ts` recognises a sign-out. The values stand under names of their own
 * instead of one common payload, so whoever handles an action has to read the very name given
 * here. The feature modules are imported as types, which are gone at run time.
 */
import type { Id } from '#/core/records';
import type { IotPass } from '#/hub/pairing/pairing-slice';
import type { BrandInfo, CompanyRecord, LevelRecord, PropertyInfo } from '#/property/property-records';
import { defineActions } from './slice';

/**
 * What the core asks of features. Each creator also stands in the table of the slice that answers to it, and so has
 * the same type there: the core needs to load no feature.
 */
export const featureActions = defineActions({
  setBrandData: (brandPayload?: LevelRecord<BrandInfo>) => ({ brandPayload }),
  brandGetAllDataRequest: () => ({}),
  setPropertyData: (propertyPayload?: LevelRecord<PropertyInfo>) => ({ propertyPayload }),
  propertyGetAllDataRequest: (requestAction: { id: Id }) => ({ requestAction }),
  pullToRequest: () => ({}),
  pullToRequestReset: () => ({}),
  requestBrandGuestServices: () => ({}),
  requestPropertyGuestServices: (propertyServicesAction: { counter: number; enablePolling: boolean }) => ({
    propertyServicesAction,
  }),
  setCompanyData: (companyPayload?: CompanyRecord) => ({ companyPayload }),

  refreshUserToken: (isRefused?: boolean) => ({ isRefused }),
  // The error's field is named as `requestCases` looks for it, the stem followed by "Error"; under
  // another name that helper would copy undefined.
  refreshUserTokenFailure: (refreshUserTokenError: unknown, unreachable?: string) => ({
    refreshUserTokenError,
    unreachable,
  }),
  requestLogout: () => ({}),
  requestUserProfile: (profileAction?: unknown) => ({ profileAction }),
  setCountPincode: (countPincode: number) => ({ countPincode }),
  loginSocialSuccess: () => ({}),
  userProfileSuccess: (profilePayload: unknown) => ({ profilePayload }),
  // The root reducer clears the state on this action, not on `requestLogout`.
  logoutSuccess: () => ({}),

  autoPairRequest: (data?: unknown) => ({ data }),
  autoPairSuccess: () => ({}),
  pairToRoomSuccess: () => ({}),
  unpairRoomSuccess: () => ({}),
  clearRequestAutoPairTimestamp: () => ({}),
  setIotData: (iotData: IotPass) => ({ iotData }),
  reConnectAws: () => ({}),
  hubConnected: () => ({}),

  requestConversations: () => ({}),
  setBadgeNumber: (badgeNumber: number) => ({ badgeNumber }),

  handlePushNotificationRequest: (handlePushNotificationRequestPayload: unknown) => ({
    handlePushNotificationRequestPayload,
  }),
  initPushNotification: () => ({}),
  huaweiPushToken: (huaweiPushToken: string) => ({ huaweiPushToken }),
  huaweiAvailability: (huaweiAvailability: string) => ({ huaweiAvailability }),
  setLastSubscribeUser: (subscribeUser: string) => ({ subscribeUser }),
  // Carries its list as `subscribedPusherChannels`, while its counterpart below uses `channels`.
  requestSubscribeToPusher: (subscribedPusherChannels: string[]) => ({ subscribedPusherChannels }),
  requestUnsubscribePusher: (channels: string[]) => ({ channels }),
});
