/*
 * Asks Facebook or LINE who somebody is and brings both answers into one form, where the outside
 * id serves as user id and profile id and the kit's access token goes along for the backend.
 * Facebook's log-in yields only an id and a token, so a second request fetches the person, while
 * LINE's answer holds everything. Failures are thrown to the caller.
 */
import type { SocialProfile } from '#/account/account-records';
import { record } from '#/core/backend/expected';
import { execute, GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { facebook, line } from '#/platform/kits/social-sign-in';
import { randomUUID } from '#/platform/random';

interface GraphUser {
  id: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  picture?: { data?: { url?: string } };
}

/**
 * Only the id is required, because somebody may withhold the rest, such as the e-mail address.
 */
const isPerson = record<GraphUser>('id');

/** Lets somebody sign in at Facebook and asks there who they are. */
export async function getFacebookProfile(): Promise<SocialProfile> {
  // Ends the kit's earlier session, so that the log-in doesn't build on a previous person's.
  await facebook.logOut();
  const session = await facebook.logIn({ permissions: ['public_profile', 'email'], nonce: randomUUID() });
  const address = `${config.facebookGraphUrl}v2.8/${encodeURIComponent(session.userId)}`;
  const { status, data, problem } = await execute(
    address,
    GET,
    { fields: 'email,picture.height(961),first_name,last_name', access_token: session.accessToken },
    { skipPinning: true },
  );
  if (status !== 200 || !isPerson(data)) throw new Error(problem ?? '');
  const { id, email, first_name, last_name, picture } = data;
  return {
    userId: id,
    profile: {
      email,
      first_name,
      last_name,
      picture: picture?.data?.url,
      uid: id,
      provider_profile_id: id,
      provider_token: session.accessToken,
    },
  };
}

/** LINE tells a display name, a picture and no e-mail address. */
export async function getLineProfile(): Promise<SocialProfile> {
  const { userId, accessToken, displayName, pictureUrl } = await line.logIn();
  return {
    userId,
    profile: {
      first_name: displayName,
      picture: pictureUrl,
      uid: userId,
      provider_profile_id: userId,
      provider_token: accessToken,
    },
  };
}
