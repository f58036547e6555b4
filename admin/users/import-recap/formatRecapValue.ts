/*
 * Writes a field's value as text: known date fields in the short local form, the rest as they are
 * or as JSON.
 */
import { formatDate, isValidDate } from "../../../core/dates/dates";

const recapDateKeys = new Set([
  "date",
  "createdAt",
  "updatedAt",
  "birthdate",
  "companyMembership_joinedAt",
  "companyMembership_leftAt",
]);

/** A value of a person's field as people write it. */
export const formatRecapValue = (key: string, value: unknown): string => {
  if (recapDateKeys.has(key) && typeof value === "string" && isValidDate(value))
    return formatDate(value, "L");
  // Only missing values become empty; 0 and false come out as "0" and "false".
  if (value === null || value === undefined) return "";
  return typeof value === "string" ? value : JSON.stringify(value);
};
