/**
 * Usage reports. The reporting kit needs the hotel company's own project files, so this build has none: reports end
 * here.
 */
export const analytics = {
  setCollectionEnabled(_enabled: boolean) {},
  setUserId(_id: string) {},
  logScreenView(_view: { screenClass: string; screenName: string }) {},
};
