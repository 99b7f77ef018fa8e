/** The way from the root down to the main stack: each name is a route of the navigator that the one before it shows. */
export const MAIN_STACK_CHAIN = [
  'DrawerStack',
  'MyRequestDetail',
  'MyRequest',
  'RoomControl',
  'RoomControlList',
  'LeftDrawerStack',
  'MainStack',
] as const;
