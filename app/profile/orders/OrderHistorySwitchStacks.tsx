import { Stack, screensFor, stackSettings } from '#/navigation/stack';

/** The list and what it leads to stay inside the profile's tab. */
export const OrderHistorySwitchStacks = () => (
  <Stack.Navigator {...stackSettings}>{screensFor(['UserOrderHistoryList', 'UserHistoryOrderDetail'])}</Stack.Navigator>
);
