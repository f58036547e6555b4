/*
 * Makes a fresh pair of collections for audiences and segments on each call.
 */
import { Collection } from "../collection";
import type { AudienceRecord } from "./records";
import type { SegmentRecord } from "./segments/records";

export const createTargetingTables = () => ({
  audiences: new Collection<AudienceRecord>(),
  userSegments: new Collection<SegmentRecord>(),
});
