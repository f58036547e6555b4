import { bestMatch } from "../../../core/imports/bestMatch";
import type { InputHeader } from "../../../core/imports/inputHeaders";
import { normalizeHeaderKey } from "../../../core/imports/normalizeHeaderKey";

const address = /@/;
const day = /^\d+\D\d+\D\d+/;
/** What stands in the columns of fields that refuse anything else. */
const contents: Partial<Record<string, RegExp>> = {
  email: address,
  contactEmail: address,
  birthdate: day,
  companyMembership_joinedAt: day,
  companyMembership_leftAt: day,
};

/** A title that is only alike, as "Ville de naissance" is to a birth date, needs the right content. */
const holds = (field: string, { sampleValues }: InputHeader) => {
  const content = contents[field];
  return !content || sampleValues.some((sample) => content.test(String(sample)));
};

/**
 * The columns that feed fields by their titles: the company's own fields by their label, the others by
 * the best match, of equals the earlier one.
 */
export const matchColumns = (
  inputHeaders: readonly InputHeader[],
  baseFields: readonly { key: string }[],
  customFields: readonly { key: string; label: string }[],
): Map<string, string> => {
  const found = new Map<string, { value: string; score: number }>();
  for (const header of inputHeaders) {
    const { label, value } = header;
    const own = customFields.find((field) => normalizeHeaderKey(field.label) === value);
    const { match, score } = own ? { match: own.key, score: 1 } : (bestMatch(label) ?? {});
    if (!match || !score || !(own ?? baseFields.some(({ key }) => key === match))) continue;
    if (score < 1 && !holds(match, header)) continue;
    if (score > (found.get(match)?.score ?? 0)) found.set(match, { value, score });
  }
  return new Map([...found].map(([key, { value }]) => [key, value]));
};
