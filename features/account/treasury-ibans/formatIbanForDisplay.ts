import { isValidIban, normalizeIban } from "../../../core/money/isValidIban";

/** In groups of four, as on bank statements; a text that is no IBAN stays as it is. */
export const formatIbanForDisplay = (text: string): string => {
  const iban = normalizeIban(text.replaceAll("-", ""));
  return isValidIban(iban) ? iban.replaceAll(/(.{4})(?=.)/g, "$1 ") : text;
};
