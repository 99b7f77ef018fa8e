/*
 * Turns a hub's place and pass into a websocket address that carries its own proof of identity.
 * The steps depend on each other: the pass is traded for temporary keys, those keys sign the
 * request that attaches the policy, and the same keys then sign the address. If the keys can't be
 * had, the whole call rejects; if the policy can't be attached, signing goes on regardless.
 */
import { AwsClient, AwsV4Signer } from 'aws4fetch';
import { provideSigning } from '#/platform/kits/signing';
import type { HubAccess, HubPlace } from './hub-transport';

async function jsonOf(response: Response): Promise<unknown> {
  if (!response.ok) throw new Error(`The cloud service refuses: ${response.status}`);
  // A successful answer whose body isn't JSON becomes undefined here, so keysOf throws when it
  // takes the credentials out of it.
  return response.json().catch(() => undefined);
}

/** Keys of the pass's identity, good for an hour. */
async function keysOf({ cognitoRegion, iot }: HubPlace) {
  const response = await fetch(`https://cognito-identity.${cognitoRegion}.amazonaws.com/`, {
    method: 'POST',
    headers: {
      'Content-Type': 'application/x-amz-json-1.1',
      'X-Amz-Target': 'AWSCognitoIdentityService.GetCredentialsForIdentity',
    },
    body: JSON.stringify({
      IdentityId: iot.cognitoIdentityId,
      Logins: iot.token && { 'cognito-identity.amazonaws.com': iot.token },
    }),
  });
  const { Credentials } = (await jsonOf(response)) as {
    Credentials: { AccessKeyId: string; SecretKey: string; SessionToken: string };
  };
  const { AccessKeyId, SecretKey, SessionToken } = Credentials;
  return { accessKeyId: AccessKeyId, secretAccessKey: SecretKey, sessionToken: SessionToken };
}

type Keys = Awaited<ReturnType<typeof keysOf>>;

/** Without the policy, the identity may not reach the room's topic. Where phones may not attach it, the backend has. */
async function attachPolicy({ iotRegion, iot }: HubPlace, keys: Keys) {
  const { policyName = '', cognitoIdentityId, identityPoolId } = iot;
  // With retries at 0, a refused or failing request is sent once and doesn't hold up the signing
  // that follows.
  const service = new AwsClient({ ...keys, region: iotRegion, retries: 0 });
  const address = `https://iot.${iotRegion}.amazonaws.com/target-policies/${encodeURIComponent(policyName)}`;
  const body = JSON.stringify({
    target: cognitoIdentityId,
    principal: cognitoIdentityId,
    cognitoIdentityPoolId: identityPoolId,
  });
  // The status isn't looked at and a network failure is dropped, so a 403 leads on to signing just
  // as a 200 does.
  await service.fetch(address, { method: 'PUT', body }).catch(() => {});
}

/** The cloud service lets in whoever opens an address signed with the identity's keys. */
export async function signedAccess(place: HubPlace): Promise<HubAccess> {
  provideSigning();
  const keys = await keysOf(place);
  await attachPolicy(place, keys);
  const signer = new AwsV4Signer({
    ...keys,
    url: `wss://${place.iotEndpoint}/mqtt`,
    service: 'iotdevicegateway',
    region: place.iotRegion,
    signQuery: true,
  });
  return { url: (await signer.sign()).url.href };
}
