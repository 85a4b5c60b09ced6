/*
 * Packs straight RGBA pixels into the bytes of a PNG, held in memory. `encodePng` drops the alpha
 * channel if no pixel needs it, has `filterRows` turn the rows into small differences that deflate
 * well, and frames header, body and end with `chunk`. The filter number in front of a row is an
 * index into `GUESSES`, so the order of that list is part of the file format.
 */
import { promisify } from 'node:util';
import { crc32, deflate } from 'node:zlib';

/** Straight (not premultiplied) RGBA, four bytes a pixel. */
export interface Bitmap {
  width: number;
  height: number;
  data: Uint8Array;
}

/** A small PNG: opaque pictures go without alpha, each row takes the filter that leaves the smallest numbers. */
export async function encodePng({ width, height, data }: Bitmap): Promise<Buffer> {
  const opaque = isOpaque(data);
  // Width, height, 8 bits a channel, then colour type 2 (RGB) or 6 (RGBA). The last three bytes
  // stay 0: deflate, the standard filters, no interlacing.
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, opaque ? 2 : 6], 8);
  const rows = filterRows(opaque ? withoutAlpha(data) : data, height, opaque ? 3 : 4);
  const body = await promisify(deflate)(rows, { level: 9, memLevel: 9 });
  return Buffer.concat([SIGNATURE, chunk('IHDR', header), chunk('IDAT', body), chunk('IEND', Buffer.alloc(0))]);
}

/**
 * One pixel below `least` decides: an alpha of 254 fails by default but passes with 240. Empty
 * data counts as opaque.
 */
export function isOpaque(data: Uint8Array, least = 255): boolean {
  for (let i = 3; i < data.length; i += 4) if (data[i]! < least) return false;
  return true;
}

const SIGNATURE = Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]);

function chunk(name: string, body: Buffer): Buffer {
  const named = Buffer.concat([Buffer.from(name, 'latin1'), body]);
  // The length counts the body alone, while the checksum covers name and body.
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(body.length, 0);
  frame.writeUInt32BE(crc32(named), 4);
  return Buffer.concat([frame.subarray(0, 4), named, frame.subarray(4)]);
}

function withoutAlpha(data: Uint8Array): Uint8Array {
  const result = new Uint8Array((data.length / 4) * 3);
  for (let from = 0, to = 0; from < data.length; from += 4, to += 3) {
    result[to] = data[from]!;
    result[to + 1] = data[from + 1]!;
    result[to + 2] = data[from + 2]!;
  }
  return result;
}

/** Each row is written as its difference from a guess, and begins with the number of the guess. */
function filterRows(data: Uint8Array, height: number, pixel: number): Uint8Array {
  const stride = data.length / height;
  // One byte more a row for the filter number, hence `row + y` as the start of a row below.
  const out = new Uint8Array((stride + 1) * height);
  const rest = new Uint8Array(stride);
  for (let y = 0; y < height; y++) {
    const row = y * stride;
    let least = Number.POSITIVE_INFINITY;
    GUESSES.forEach((guess, kind) => {
      let sum = 0;
      for (let i = 0; i < stride; i++) {
        const left = i < pixel ? 0 : data[row + i - pixel]!;
        const above = y ? data[row + i - stride]! : 0;
        const corner = y && i >= pixel ? data[row + i - stride - pixel]! : 0;
        const difference = (data[row + i]! - guess(left, above, corner)) & 255;
        rest[i] = difference;
        // Differences wrap at 256, so 255 stands for -1 and adds 1 to the sum, not 255. On a tie
        // the earlier guess stays.
        sum += difference < 128 ? difference : 256 - difference;
      }
      if (sum >= least) return;
      least = sum;
      out[row + y] = kind;
      out.set(rest, row + y + 1);
    });
  }
  return out;
}

/** In the order of their numbers in the file. */
const GUESSES: ((left: number, above: number, corner: number) => number)[] = [
  () => 0,
  left => left,
  (_, above) => above,
  (left, above) => (left + above) >> 1,
  (left, above, corner) => {
    // Distances of left + above - corner from its three neighbours. With left 10, above 20 and
    // corner 12 they are 8, 2 and 6, so above is the guess. Decoders settle ties in this same
    // order: left, above, corner.
    const toLeft = Math.abs(above - corner);
    const toAbove = Math.abs(left - corner);
    const toCorner = Math.abs(left + above - 2 * corner);
    if (toLeft <= toAbove && toLeft <= toCorner) return left;
    return toAbove <= toCorner ? above : corner;
  },
];
