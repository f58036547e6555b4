const known = new Map<string, Promise<string>>();

/**
 * A stored number as people write it. The numbering plans load only for those who have one; without
 * them the number stays as it is stored.
 */
export const readablePhone = (stored: string): Promise<string> => {
  const found = known.get(stored);
  if (found) return found;
  const reading = import("../../../ui/forms/phoneNumbers")
    .then(({ formatPhoneNumber }) => formatPhoneNumber(stored, "FR"))
    .catch(() => stored);
  known.set(stored, reading);
  return reading;
};
