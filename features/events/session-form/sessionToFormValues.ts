/*
 * Turns a stored session into the values that the form starts from. A null customLocation becomes
 * an empty address, a null maxTicketCount stays null, and the tickets go through priceFromRecord,
 * which drops a price or cap of 0.
 */
import type { GatheringSessionFormValues } from "./gatheringSessionFormValues";
import { priceFromRecord, type StoredPrice } from "./priceFromRecord";

export interface StoredSession {
  id: string;
  name: string;
  customLocation: string | null;
  sessionStart: Date;
  sessionEnd: Date;
  registrationStart: Date;
  registrationEnd: Date;
  maxTicketCount: number | null;
  prices: readonly StoredPrice[];
}

export const sessionToFormValues = ({
  id,
  name,
  customLocation,
  sessionStart,
  sessionEnd,
  registrationStart,
  registrationEnd,
  maxTicketCount,
  prices,
}: StoredSession): GatheringSessionFormValues => ({
  id,
  name,
  address: customLocation ?? "",
  sessionStart,
  sessionEnd,
  registrationStart,
  registrationEnd,
  maxTicketCount,
  prices: prices.map(priceFromRecord),
});
