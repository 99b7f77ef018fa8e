/*
 * Follows a membership card from one device to another: a guest pays the fee after a failed try,
 * and the picture of their card is then held before the camera of a staff device. The card's src
 * is the link between the two halves, so the payment has to succeed before the desk can start.
 * holdUp() runs inside the desk's page and gets the picture as its argument, since it can't reach
 * the test's variables.
 */
import { visitHotel } from './browser';
import { guestOn } from './guest';

let visit: Awaited<ReturnType<typeof visitHotel>>;
beforeEach(async () => {
  visit = await visitHotel();
});
afterEach(() => visit.leave());

/** Stands in for the camera: whatever it is asked for, it sees this picture. */
function holdUp(picture: string) {
  navigator.mediaDevices.getUserMedia = async () => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
    const context = canvas.getContext('2d');
    const image = Object.assign(new Image(), { src: picture });
    await image.decode();
    // A canvas stream gets a new frame when the canvas is painted, so a still picture is drawn
    // again ten times a second. The black fill leaves a margin of 140 at the left and right and 60
    // above and below.
    setInterval(() => {
      context?.fillRect(0, 0, 640, 480);
      context?.drawImage(image, 140, 60, 360, 360);
    }, 100);
    return canvas.captureStream();
  };
}

it('makes a member of a guest who pays the fee, and the front desk knows them by their card', async () => {
  const page = await visit.openDevice();
  const member = guestOn(page);
  await member.enter(visit.url);
  await member.signIn('fee@example.com');
  await member.button(/^pay now$/i).click();
  await page.frameLocator('iframe').getByRole('button', { name: 'Pay with an empty card' }).click();
  // The hotel calls the app when it knows how a payment has ended.
  await member.button(/^try again$/i).click();
  await member.button(/^pay now$/i).click();
  // The last iframe is the one of the second try. The name must be exact, because "Pay" alone
  // would also match "Pay with an empty card".
  await page.frameLocator('iframe >> nth=-1').getByRole('button', { name: 'Pay', exact: true }).click();
  await member.button(/^view your profile$/i).click();
  const card = await page.getByRole('img', { name: 'Membership card' }).getAttribute('src');

  await fetch(`${visit.url}/presets?app_feature_enable_staff_login=true`, { method: 'POST' });
  const desk = await visit.openDevice();
  const press = (name: string | RegExp) => desk.getByRole('button', { name }).last().click();
  // An init script runs at each load before the page's own scripts, so it has to be added before
  // goto() for the app to find the changed camera.
  await desk.addInitScript(holdUp, String(card));
  await desk.goto(visit.url);
  await press('Skip');
  await press(/^staff login$/i);
  await desk.getByRole('textbox').fill('246810');
  await press('Member visit');
  await desk.getByPlaceholder('Note :').fill('Late check-out');
  await press(/^continue$/i);
  await desk.getByRole('heading', { name: 'Mr. Jonas Brandt' }).waitFor();

  // The member has put the card away.
  await desk.evaluate(() => {
    // From here a new request for the camera is refused, so the card can't be read again on the
    // way out.
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new Error('covered'));
  });
  await press('EXIT');
  await press('Back');
  await press(/^Menu$/);
  await press('Profile');
  // The profile must still be that of the staff member, not of the member whose card was read.
  await desk.getByRole('heading', { name: 'Samir Haddad' }).waitFor();
});
