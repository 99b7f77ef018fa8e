import { crc32, deflateSync } from 'node:zlib';
import { encodeQR } from 'qr';

function chunk(name: string, data: Buffer) {
  const body = Buffer.concat([Buffer.from(name, 'latin1'), data]);
  const length = Buffer.alloc(4);
  const sum = Buffer.alloc(4);
  length.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}

/** The text as a QR code: a PNG of one bit a point, as a data address. */
export function qrPicture(text: string, scale = 8) {
  const rows = encodeQR(text, 'raw', { scale });
  const header = Buffer.alloc(13);
  header.writeUInt32BE(rows.length, 0);
  header.writeUInt32BE(rows.length, 4);
  header.writeUInt8(1, 8);
  const lines = rows.map((row) => {
    // Each line starts with how it is filtered: not at all.
    const line = Buffer.alloc(1 + Math.ceil(row.length / 8));
    row.forEach((isDark, x) => {
      if (!isDark) line[1 + (x >> 3)] = (line[1 + (x >> 3)] ?? 0) | (0x80 >> (x & 7));
    });
    return line;
  });
  const png = Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', header),
    chunk('IDAT', deflateSync(Buffer.concat(lines))),
    chunk('IEND', Buffer.alloc(0)),
  ]);
  return `data:image/png;base64,${png.toString('base64')}`;
}
