/*
 * Checks the two pure functions among the tablet's facts: the wording of its uptime and the choice
 * of the hub's address.
 */
import { hubAddress, uptimeText } from './tablet-facts';

/**
 * The extra 999 milliseconds prove that part seconds are cut off, not rounded up.
 */
const after = (hours: number, minutes: number, seconds: number) => ((hours * 60 + minutes) * 60 + seconds) * 1000 + 999;

it.each([
  [after(50, 7, 3), '2 days 2 hours 07 minutes 03 seconds'],
  [after(5, 0, 9), '0 days 5 hours 00 minutes 09 seconds'],
  [undefined, ''],
])('tells in words how long a tablet has been on', (milliseconds, text) => {
  expect(uptimeText(milliseconds)).toBe(text);
});

/**
 * Holds both kinds of address, so hub_version alone decides; without one, the first kind is used.
 */
const presets = { hub2_iot_endpoint: 'iot.example.com', hub_dns_name: 'hub.example.com', hub_ssl_port: 8883 };

it.each([
  ['of the second kind', { ...presets, hub_version: '2' }, 'iot.example.com'],
  ['of the first kind', { ...presets, hub_version: 1 }, 'hub.example.com:8883'],
  ['of no named kind', presets, 'hub.example.com:8883'],
  ['of no hotel', null, ''],
])('names the hub %s', (_kind, held, address) => {
  expect(hubAddress(held)).toBe(address);
});
