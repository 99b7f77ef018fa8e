/*
 * Draws a text as a QR code into a one-frame grey video in a new temporary folder, and answers the
 * launch flags that make Chromium play it as its camera.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encodeQR } from 'qr';

const SIDE = 480;

/** What Chromium needs to see a QR code wherever a page asks for the camera. */
export function cameraOn(text: string) {
  const code = encodeQR(text, 'raw', { border: 4 });
  // Whole pixels for each module keep the edges sharp: a code 29 modules wide, border included,
  // gets 16 each, 464 in all, which leaves an edge of 8.
  const scale = Math.floor(SIDE / code.length);
  const edge = Math.floor((SIDE - scale * code.length) / 2);
  const isDark = (x: number, y: number) =>
    code[Math.floor((y - edge) / scale)]?.[Math.floor((x - edge) / scale)] ?? false;
  const light = Buffer.from(
    Array.from({ length: SIDE * SIDE }, (_, at) => (isDark(at % SIDE, Math.floor(at / SIDE)) ? 16 : 235)),
  );
  // With C420 the two colour planes hold a quarter of the pixels each, hence half of SIDE * SIDE;
  // 128 is neutral.
  const noColor = Buffer.alloc((SIDE * SIDE) / 2, 128);
  const film = join(mkdtempSync(join(tmpdir(), 'camera-')), 'code.y4m');
  writeFileSync(
    film,
    Buffer.concat([Buffer.from(`YUV4MPEG2 W${SIDE} H${SIDE} F10:1 Ip A1:1 C420\nFRAME\n`), light, noColor]),
  );
  return [
    '--use-fake-ui-for-media-stream',
    '--use-fake-device-for-media-stream',
    `--use-file-for-fake-video-capture=${film}`,
  ];
}
