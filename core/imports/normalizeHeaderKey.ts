import { stripAccents } from "../texts/stripAccents";

/**
 * The key of a column's title: "Date d'arrivée" is "date_d_arrivee". Mappings are kept by it, so the
 * same title must give the same key for ever.
 */
export const normalizeHeaderKey = (title: string): string => {
  const text = stripAccents(title).trim().toLowerCase();
  const key = text.replaceAll(/[^\p{L}\p{N}-]+/gu, "_").replaceAll(/^_+|_+$/g, "");
  // A title of signs alone still names its column.
  return key || text;
};
