import { parsePhoneNumberWithError, type CountryCode, type PhoneNumber } from "libphonenumber-js";

// Brings the numbering plans of all countries: only screens and actions that need them load this.

export const readPhoneNumber = (text: string, country: CountryCode): PhoneNumber | undefined => {
  try {
    return parsePhoneNumberWithError(text, country);
  } catch {
    return undefined;
  }
};

/** As people of that country write it; a text that is no number stays as it is. */
export const formatPhoneNumber = (text: string, country: CountryCode): string => {
  const phone = readPhoneNumber(text, country);
  if (!phone?.isValid()) return text;
  return phone.country === country ? phone.formatNational() : phone.formatInternational();
};

export const isValidPhoneNumber = (value: unknown, country: CountryCode = "FR"): boolean =>
  typeof value === "string" && (readPhoneNumber(value, country)?.isValid() ?? false);

/** "+33612345678"; a text that is no number stays as it is. */
export const toInternationalNumber = (text: string, country: CountryCode): string =>
  readPhoneNumber(text, country)?.number ?? text;
