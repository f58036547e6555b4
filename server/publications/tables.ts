/*
 * Gives every call its own fresh collection of publication records.
 */
import { Collection } from "../collection";
import type { PublicationRecord } from "./records";

export const createPublicationsTables = () => ({
  publications: new Collection<PublicationRecord>(),
});
