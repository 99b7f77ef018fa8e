/*
 * Answers what the app asks when it starts and while it checks whether its stored data is still
 * current. Each route but the bare `/` first goes through `authorize` and returns its refusal, if
 * there is one. Launch hands out brand, company, languages and, for a room's tablet, the property.
 * The status check later compares the timestamps and values that the device sends back with those
 * the hotel holds now, and also reports the pairing with a room.
 */
import { Hono } from 'hono';
import { brand, company, languages } from './data/brand';
import { hotels } from './data/hotels';
import { popupMessage } from './data/messages';
import { speak } from './data/nodes';
import type { Hotel } from './hotel';
import { refuse } from './http';
import { wholeProperty } from './properties';
import { authorize } from './sessions';

const OF_LAUNCH = ['language', 'app_version', 'platform', 'device_uid'];

/**
 * Compares as text, because a list or number may be held here and text sent. A list becomes its
 * items with commas: ['en', 'fr'] equals 'en,fr'.
 */
const same = (sent: unknown, held: unknown) => String(sent) === String(held);

const typeOf = ({ tablets }: Hotel, uid: unknown) => (tablets.find(uid) ? 'fixed_device' : 'guest_device');

/** Start-up: the launch data, and whether what a device kept is still current. */
export const launchRoutes = (hotel: Hotel) =>
  new Hono()
    // Whoever asks only wants to know whether the hotel is there.
    .get('/', (c) => c.json({}))
    .get('/v5/mobile/launch', async (c) => {
      const { fields, refusal } = await authorize(hotel, c, OF_LAUNCH);
      if (refusal) return refusal;
      const language = String(fields.language);
      const tablet = hotel.tablets.find(fields.device_uid);
      const [ownHotel] = hotels(speak(language));
      return c.json({
        device_type: typeOf(hotel, fields.device_uid),
        // A room's tablet knows its hotel from the first moment.
        property: tablet && ownHotel && wholeProperty(ownHotel, language, true, hotel.tablets.guestIn(tablet.roomId)),
        brand: brand(language, hotel.changes),
        // A company's app names no brand.
        company: fields.brand_id ? undefined : company(language, hotel.changes),
        supported_languages: languages,
      });
    })
    .post('/v5/mobile/check_device_status', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c, ['brand_id', 'device_uid', 'platform']);
      if (refusal) return refusal;
      // The language doesn't matter here, as just the timestamps are read.
      const current = brand('en', hotel.changes);
      // In these names "updated" means that the device's copy is current: true when both
      // timestamps match, false when it has to fetch again.
      const brand_updated =
        same(fields.brand_guest_services_timestamp, current.guest_services.timestamp) &&
        same(fields.brand_presets_timestamp, current.presets_timestamp);
      const languages_updated = same(fields.supported_languages, Object.keys(languages));
      // With an `action_name` the answer is a single flag, and neither the user nor the pairing
      // counts towards it.
      if (fields.action_name) {
        // A device that has become a room's tablet, or is none any more, has to hear of it.
        const type_updated = same(fields.device_type, typeOf(hotel, fields.device_uid));
        return c.json({ all_updated: brand_updated && languages_updated && type_updated });
      }
      // When nobody is signed in there is no user data to be out of date.
      const user_updated = !person || same(fields.user_timestamp, person.info.timestamp);
      const guest = person?.info.id;
      const pairing_status = hotel.hub.roomOf(guest) ? 'paired' : 'unpaired';
      // A device that still says 'unpaired' after its guest was given a room gets false here,
      // which also turns `all_updated` false.
      const pairing_updated = same(fields.pairing_status, pairing_status);
      // `iot_info` is undefined, and so absent from the JSON, unless the device asks for it with
      // the text 'true' and the guest has a room.
      return c.json({
        all_updated: brand_updated && languages_updated && user_updated && pairing_updated,
        brand_updated,
        property_updated: true,
        user_updated,
        languages_updated,
        pairing_status,
        iot_info: fields.need_iot_info === 'true' ? hotel.hub.issuePass(guest, String(fields.device_uid)) : undefined,
      });
    })
    .get('/v4/geolocations/supported_languages', async (c) => {
      const { refusal } = await authorize(hotel, c);
      return refusal ?? c.json(languages);
    })
    .get('/v4/popup_message/show_message', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const id = fields.message_id ?? fields.promotion_message_id;
      if (!id) return refuse(c, 422, 'message_id is missing');
      // The first two letters of the header choose the language: 'fr-CA' gives 'fr'.
      return c.json(popupMessage(id, speak(c.req.header('accept-language')?.slice(0, 2))));
    })
    .post('/v4/forward_logs', async (c) => {
      const { refusal } = await authorize(hotel, c);
      return refusal ?? c.json({});
    });
