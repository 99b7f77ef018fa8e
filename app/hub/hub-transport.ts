import { config } from '#/core/config';
import { currentState } from '#/core/state/store';
import type { IotPass } from '#/hub/pairing/pairing-slice';

/** Where the room's hub is reached, and the pass that opens the way. */
export interface HubPlace {
  topic: string;
  iotEndpoint: string;
  iotRegion: string;
  cognitoRegion: string;
  iot: NonNullable<IotPass['message']>;
}

/** What the MQTT client opens, and the name and password that it gives there. */
export interface HubAccess {
  url: string;
  username?: string;
  password?: string;
}

/** Leads to the paired room's hub; throws while anything is missing that it takes. */
export function hubPlace({ pairingRoom, property } = currentState()): HubPlace {
  const hotelId = property.info?.actions?.property_id;
  const roomId = pairingRoom.info?.room?.room_id;
  const { hub2_iot_endpoint, hub2_aws_iot_region, hub2_aws_cognito_region } = property.presets ?? {};
  const iot = pairingRoom.iot?.message;
  if (!hotelId || !roomId || !hub2_iot_endpoint || !iot) throw new Error('The room has no hub');
  return {
    topic: `b/${config.brandId}/p/${hotelId}/r/${roomId}/`,
    iotEndpoint: String(hub2_iot_endpoint),
    iotRegion: String(hub2_aws_iot_region),
    cognitoRegion: String(hub2_aws_cognito_region),
    iot,
  };
}

/** A hotel with a broker of its own names a path on its server, "/mqtt"; any other endpoint is the cloud service's. */
export async function openTransport(place: HubPlace): Promise<HubAccess> {
  const { iot, iotEndpoint } = place;
  if (!iotEndpoint.startsWith('/')) return (await import('./hub-transport-cloud')).signedAccess(place);
  const url = new URL(iotEndpoint, config.backendUrl).href.replace(/^http/, 'ws');
  return { url, username: iot.cognitoIdentityId, password: iot.token };
}
