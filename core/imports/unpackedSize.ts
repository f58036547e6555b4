const directoryEntry = 0x02014b50;
const endOfDirectory = 0x06054b50;

/** What the files of a zip archive say they take together, in bytes; 0 when it is none. */
export const unpackedSize = (bytes: ArrayBuffer): number => {
  const view = new DataView(bytes);
  const u32 = (at: number) => (at + 4 <= view.byteLength ? view.getUint32(at, true) : 0);
  const u16 = (at: number) => (at + 2 <= view.byteLength ? view.getUint16(at, true) : 0);

  let end = view.byteLength - 22;
  // A comment of up to 64 kB may follow.
  const first = Math.max(end - 0xffff, 0);
  while (end >= first && u32(end) !== endOfDirectory) end -= 1;
  if (end < first) return 0;

  let total = 0;
  for (let at = u32(end + 16); u32(at) === directoryEntry;) {
    total += u32(at + 24);
    at += 46 + u16(at + 28) + u16(at + 30) + u16(at + 32);
  }
  return total;
};
