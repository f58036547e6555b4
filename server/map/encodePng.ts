import { crc32, deflateSync } from "node:zlib";

const chunk = (type: string, data: Uint8Array) => {
  const body = Buffer.concat([Buffer.from(type, "latin1"), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
};

/** A square picture of red, green and blue bytes as a PNG file. */
export const encodePng = (pixels: Uint8ClampedArray, size: number): Buffer<ArrayBuffer> => {
  const header = Buffer.alloc(13);
  header.writeUInt32BE(size, 0);
  header.writeUInt32BE(size, 4);
  // Eight bits for each of three colours; the other settings are 0.
  header.set([8, 2], 8);
  // Each row begins with its filter: 2 stores the difference to the row above, mostly none.
  const length = size * 3;
  const rows = Buffer.alloc(size * (length + 1));
  for (let row = 0; row < size; row++) {
    const start = row * (length + 1);
    rows[start] = 2;
    for (let i = 0; i < length; i++)
      rows[start + 1 + i] = pixels[row * length + i]! - (row ? pixels[(row - 1) * length + i]! : 0);
  }
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk("IHDR", header),
    chunk("IDAT", deflateSync(rows, { level: 6 })),
    chunk("IEND", Buffer.alloc(0)),
  ]);
};
