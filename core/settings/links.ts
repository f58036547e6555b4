import { parseLinks } from "./linkSettings";
import { readPublished } from "./published";

/**
 * Outside places that the application leads to or reads from. Each is optional: without it, what
 * leads there isn't shown.
 */
export const links = readPublished(parseLinks);
