import { AsYouType, parsePhoneNumberWithError } from "libphonenumber-js/mobile";

/** What is typed, spaced as it would be read; without a country's code it is French. */
export const formatTyped = (text: string) => new AsYouType("FR").input(text);

/** "+33612345678"; an empty text when there is no number yet. */
export const toE164 = (text: string): string => {
  const formatter = new AsYouType("FR");
  formatter.input(text);
  return formatter.getNumberValue() ?? "";
};

/** Of a number with its country's code. */
export const isMobile = (text: string): boolean => {
  try {
    const phone = parsePhoneNumberWithError(text);
    return phone.isValid() && phone.getType() === "MOBILE";
  } catch {
    return false;
  }
};
