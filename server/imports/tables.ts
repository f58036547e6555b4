/*
 * Makes the empty collection that holds the import records.
 */
import { Collection } from "../collection";
import type { ImportRecord } from "./records";

export const createImportsTables = () => ({
  imports: new Collection<ImportRecord>(),
});
