const spaces = /[\s\u00a0\u202f\u2009]/g;
const symbols = /[\p{Sc}]|[A-Z]{3}$/gu;

interface Split {
  whole: string;
  decimals: string;
}

/** Tells the separator of the decimals from those of the thousands. */
const split = (text: string, thousands: string): Split | undefined => {
  const separators = text.match(/[.,]/g) ?? [];
  const last = Math.max(text.lastIndexOf("."), text.lastIndexOf(","));
  const whole = text.slice(0, last).replaceAll(/[.,]/g, "");
  const tail = text.slice(last + 1);
  if (!separators.length) return { whole: text, decimals: "" };

  const grouped = /^\d{1,3}([.,]\d{3})+$/.test(text) && new Set(separators).size === 1;
  // "1,234" is a thousand only where the language writes it so; "1.234.567" always.
  if (grouped && (separators.length > 1 || separators[0] === thousands))
    return { whole: whole + tail, decimals: "" };
  const headIsWell =
    separators.length === 1 || /^\d{1,3}([.,])\d{3}(\1\d{3})*$/.test(text.slice(0, last));
  return headIsWell && tail.length <= 2 ? { whole, decimals: tail } : undefined;
};

/**
 * The whole cents of an amount as people type or paste it ("12,5", "1 234,56 €"): null for an empty
 * text, undefined for one that is no amount or too large to be held exactly.
 */
export const parseCents = (text: string, language = "fr"): number | null | undefined => {
  const bare = text.replace(spaces, "").replace(symbols, "").replace(/^[−–]/, "-");
  if (!bare) return null;
  const [, minus = "", digits = ""] = /^(-?)([\d.,]*)$/.exec(bare) ?? [];
  const thousands = language === "fr" ? "." : ",";
  const parts = /\d/.test(digits) ? split(digits, thousands) : undefined;
  if (!parts) return undefined;
  const cents = Number(parts.whole + parts.decimals.padEnd(2, "0"));
  if (!Number.isSafeInteger(cents)) return undefined;
  return minus && cents ? -cents : cents;
};
