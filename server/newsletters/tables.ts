/*
 * Makes a new, empty newsletters table at each call.
 */
import { Collection } from "../collection";
import type { NewsletterRecord } from "./records";

export const createNewslettersTables = () => ({ newsletters: new Collection<NewsletterRecord>() });
