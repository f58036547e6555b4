/** Undoes the encoding of a text from an address; a malformed one counts as empty. */
export const decodeText = (text: string): string => {
  try {
    return decodeURIComponent(text);
  } catch {
    return "";
  }
};
