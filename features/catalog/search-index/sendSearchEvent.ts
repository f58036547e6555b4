import insights, { type InsightsEventObjectData } from "search-insights";

export interface SearchEvent {
  eventName: string;
  /** Campaign ids. */
  objectIDs: string[];
  /** Of the search answer that led there. */
  queryID?: string | undefined;
  /** Places in that answer, counted from 1. */
  positions?: number[] | undefined;
  objectData?: InsightsEventObjectData[];
  value?: number | string;
  currency?: string;
}

type IndexedEvent = SearchEvent & { index: string };

const isAfterSearch = <Event extends IndexedEvent>(
  event: Event,
): event is Event & { queryID: string } => Boolean(event.queryID);

/** Each kind of event has a second form, for what follows a search. */
const send = {
  addedToCartObjectIds: (event: IndexedEvent) =>
    isAfterSearch(event)
      ? insights("addedToCartObjectIDsAfterSearch", event)
      : insights("addedToCartObjectIDs", event),
  purchasedObjectIds: (event: IndexedEvent) =>
    isAfterSearch(event)
      ? insights("purchasedObjectIDsAfterSearch", event)
      : insights("purchasedObjectIDs", event),
  convertedObjectIds: (event: IndexedEvent) =>
    isAfterSearch(event)
      ? insights("convertedObjectIDsAfterSearch", event)
      : insights("convertedObjectIDs", event),
  clickedObjectIds: ({ queryID, positions, ...event }: IndexedEvent) =>
    // The service refuses a click that has only one of the two.
    queryID && positions
      ? insights("clickedObjectIDsAfterSearch", { ...event, queryID, positions })
      : insights("clickedObjectIDs", event),
};

export type SearchEventKind = keyof typeof send;

/** Analytics must never get in the way: nobody waits for them or hears of their failures. */
export const sendSearchEvent = (kind: SearchEventKind, event: IndexedEvent) => {
  void Promise.resolve(send[kind](event)).catch(() => {});
};
