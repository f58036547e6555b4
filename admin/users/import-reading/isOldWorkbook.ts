const signature = [0xd0, 0xcf, 0x11, 0xe0];

/**
 * A workbook of before .xlsx, which nothing here reads. One that a password protects begins with the
 * same signs.
 */
export const isOldWorkbook = async (file: File): Promise<boolean> => {
  if (file.name.toLowerCase().endsWith(".xls")) return true;
  const start = new Uint8Array(await file.slice(0, signature.length).arrayBuffer());
  return signature.every((byte, i) => start[i] === byte);
};
