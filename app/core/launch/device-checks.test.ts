/*
 * Checks that a device data check requests only the stale level again, here the brand, while the
 * property's data stay untouched.
 */
import { metaInfoActions } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import { openApp } from '#/core/testing';

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

it('fetches again only what the hotel has changed', async () => {
  app = openApp({ property: { info: { id: 12 }, presets: {} } });
  await app.started();
  // Empty presets still count as held data, without which no request would be made. The time stamp
  // 0 makes the brand out of date.
  app.dispatch(featureActions.setBrandData({ presets: {}, presets_timestamp: 0 }));
  // Drops the requests made during the start, so that the comparison sees only those of the check.
  app.requests.length = 0;
  app.dispatch(metaInfoActions.checkDeviceDataRequest());
  await app.until(({ brand }) => brand.presetsTimestamp !== 0);
  expect(app.requests.map(({ path }) => path.split('?')[0])).toEqual([
    '/api/v5/mobile/check_device_status',
    '/api/v5/brands/6/all_data',
  ]);
});
