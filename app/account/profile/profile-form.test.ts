/*
 * Reads finished sign-up and update forms back as entries and compares them with what the backend
 * is to receive. The cases centre on fields that must be absent, empty or repeated, since those
 * three mean different things in a form.
 */
import { serveInProcess } from '../../../sandbox/in-process';
import { profileForm, signUpForm } from './profile-form';

/**
 * Keeps the last value of a repeated name, so it can't show a list.
 */
const sent = async (form: Promise<FormData>) => Object.fromEntries(await form);
const noa = { first_name: 'Noa', password: 'a', confirm_password: 'a' };
const device_uid = 'phone';

// Pictures are fetched from there.
beforeAll(() => void serveInProcess());
afterAll(() => vi.unstubAllGlobals());

it('signs a guest up with a picture, and with a password unless Apple vouches for them', async () => {
  // A built-in avatar's name has to arrive as a PNG data address, not as the name.
  const own = await sent(signUpForm({ ...noa, avatar: 'avatarFemale7', subscribe_offers: true }, { device_uid }));
  expect(own).toMatchObject({
    'user[first_name]': 'Noa',
    'user[last_name]': '',
    'user[password]': 'a',
    'user[language]': 'en',
    'user[subscribe_offers]': '1',
    'user[subscribe_newsletter]': '0',
    'user[avatar]': expect.stringMatching(/^data:image\/png;base64,iVBOR/),
  });
  const apple = await sent(
    signUpForm({ ...noa, picture: 'https://a.example/b.jpg' }, { device_uid, provider: 'apple', identityToken: 'id' }),
  );
  expect(apple).toMatchObject({
    'user[remote_avatar_url]': 'https://a.example/b.jpg',
    provider: 'apple',
    provider_token: 'id',
  });
  // `noa` does carry a password, so its absence shows that the provider decides.
  expect(apple).not.toHaveProperty('user[password]');
});

it('says in a profile’s update what was emptied, and changes no password without the present one', async () => {
  const stay = { bed_type: 'no_preference', cuisines: [], experiences: ['spa', 'wine'] };
  const form = await profileForm({ password: 'b', gender: '', user_loyalty_attributes: stay }, { id: 1 });
  expect(Object.fromEntries(form)).toMatchObject({
    'user[subscribe_offers]': 'false',
    'user[user_loyalty_attributes][bed_type]': '',
    'user[user_loyalty_attributes][cuisines][]': '',
  });
  // Both entries share one name; the object made above would hold just 'wine'.
  expect(form.getAll('user[user_loyalty_attributes][experiences][]')).toEqual(['spa', 'wine']);
  // The new password came without `current_password`, and the gender was empty: neither may be
  // sent.
  expect([form.has('user[password]'), form.has('user[gender]')]).toEqual([false, false]);
});
