import { Collection } from "../collection";
import type { AudienceRecord } from "./records";

export const createTargetingTables = () => ({
  audiences: new Collection<AudienceRecord>(),
});
