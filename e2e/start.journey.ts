import { visitHotel } from './browser';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeAll(async () => {
  visit = await visitHotel();
});
afterAll(() => visit.leave());

const enter = 'text=/log in/i';

it('says that the hotel can’t be reached, and goes on by itself when it can', async () => {
  const page = await visit.openDevice();
  await page.route('**/v5/mobile/launch*', (route) => route.abort());
  await page.goto(visit.url);
  const notice = page.getByText('No Internet Connection');
  await notice.waitFor();
  await page.unroute('**/v5/mobile/launch*');
  await notice.waitFor({ state: 'hidden' });
});
