/** How each country's account numbers are made: n digits, a capitals, c either. ISO 13616. */
const structures =
  "AD8n12c AE19n AL8n16c AT16n AZ4a20c BA16n BE12n BG4a6n8c BH4a14c BI23n BR23n1a1c BY4c4n16c " +
  "CH5n12c CR18n CY8n16c CZ20n DE18n DJ23n DK14n DO4c20n EE16n EG25n ES20n FI14n FK2a12n FO14n " +
  "FR10n11c2n GB4a14n GE2a16n GI4a15c GL14n GR7n16c GT24c HN4a20n HR17n HU24n IE4a14n IL19n " +
  "IQ4a15n IS22n IT1a10n12c JO4a4n18c KW4a22c KZ3n13c LB4n20c LC4a24c LI5n12c LT16n LU3n13c " +
  "LV4a13c LY21n MC10n11c2n MD20c ME18n MK3n10c2n MN16n MR23n MT4a5n18c MU4a19n3a NI4a20n " +
  "NL4a10n NO11n OM3n16c PK4a16c PL24n PS4a21c PT21n QA4a21c RO4a16c RS18n RU14n15c SA2n18c " +
  "SC4a20n3a SD14n SE20n SI15n SK20n SM1a10n12c SO19n ST21n SV4a20n TL19n TN20n TR6n16c UA6n19c " +
  "VA18n VG4a16n XK16n YE4a4n18c";

const characters = { n: "\\d", a: "[A-Z]", c: "[A-Z\\d]" };

const patterns = new Map(
  structures.split(" ").map((entry) => {
    const account = entry
      .slice(2)
      .replaceAll(
        /(\d+)([nac])/g,
        (_part, count: string, kind: keyof typeof characters) => `${characters[kind]}{${count}}`,
      );
    return [entry.slice(0, 2), new RegExp(`^[A-Z]{2}\\d{2}${account}$`)];
  }),
);

/** Without the spaces and in the capitals in which banks keep it. */
export const normalizeIban = (text: string): string => text.replaceAll(/\s/g, "").toUpperCase();

/** The country's structure and the check digits; spaces and small letters don't matter. */
export const isValidIban = (text: string): boolean => {
  const iban = normalizeIban(text);
  if (!patterns.get(iban.slice(0, 2))?.test(iban)) return false;
  const digits = `${iban.slice(4)}${iban.slice(0, 4)}`.replaceAll(/[A-Z]/g, (letter) =>
    String(letter.charCodeAt(0) - 55),
  );
  let rest = 0;
  for (const digit of digits) rest = (rest * 10 + Number(digit)) % 97;
  return rest === 1;
};
