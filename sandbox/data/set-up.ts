/** With these an installer makes a tablet that of a room. A hotel has one such account; its name begins like this. */
export const setUpAccounts = [{ id: '000-12', secret: 'Tablet-2027', propertyId: 12 }];

/** What stands in the rooms from the start. */
export const installed = [
  { uid: '7f3a90c2-102', name: 'Device 1', roomId: 346 },
  { uid: '7f3a90c2-103', name: 'Device 1', roomId: 348 },
];
