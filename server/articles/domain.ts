import type { Domain } from "../domain";

/** Articles, their categories and the home page. */
export const articles: Domain = {};
