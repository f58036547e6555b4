/*
 * Each call builds its own collections, one for events and one for sessions.
 */
import { Collection } from "../collection";
import type { GatheringRecord, GatheringSessionRecord } from "./records";

export const createEventsTables = () => ({
  gatherings: new Collection<GatheringRecord>(),
  gatheringSessions: new Collection<GatheringSessionRecord>(),
});
