import { sanitizeHtml } from "../html/sanitizeHtml";
import { linesFromTables } from "./linesFromTables";
import { listsFromWord } from "./listsFromWord";

/** The editor marks what was copied from it, and reads more from it than the text. */
const isOurs = (html: string) => html.includes("data-pm-slice");

/** Text from elsewhere, without pictures that are only on the writer's computer and what could run. */
export const cleanPastedHtml = (html: string): string =>
  isOurs(html) ? html : sanitizeHtml(linesFromTables(listsFromWord(html)));
