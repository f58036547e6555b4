import type { GatheringSessionPriceValue } from "../session-form/gatheringSessionFormValues";
import { priceFromRecord, type StoredPrice } from "../session-form/priceFromRecord";
import { priceToInput } from "../session-form/priceToInput";

const textOf = (price: GatheringSessionPriceValue) => JSON.stringify(priceToInput(price));

const parts = ["name", "price", "maxTicketCount", "targets"] as const;

const changedParts = (written: GatheringSessionPriceValue, before: GatheringSessionPriceValue) =>
  parts.filter((part) => textOf({ ...before, [part]: written[part] }) !== textOf(before));

/** The stored ticket, with those parts of it that were changed in the form. */
const mergeTicket = (
  written: GatheringSessionPriceValue,
  before: GatheringSessionPriceValue,
  now: GatheringSessionPriceValue,
): GatheringSessionPriceValue => ({
  ...now,
  ...Object.fromEntries(changedParts(written, before).map((part) => [part, written[part]])),
});

const find = (prices: readonly StoredPrice[], id: string | undefined) =>
  prices.find((one) => one.id === id);

/** A ticket that was changed in the form, and that somebody else has deleted since. */
export const findDeletedTicket = (
  written: readonly GatheringSessionPriceValue[],
  before: readonly StoredPrice[],
  now: readonly StoredPrice[],
): StoredPrice | undefined =>
  before.find((known) => {
    const price = written.find(({ id }) => id === known.id);
    return price && !find(now, known.id) && changedParts(price, priceFromRecord(known)).length > 0;
  });

/**
 * The tickets to store. They are sent as a whole list, which must not undo what somebody else has
 * done since the form was opened: only what was changed in the form counts.
 */
export const mergeTickets = (
  written: readonly GatheringSessionPriceValue[],
  /** As they were when the form was opened, and as they are now. */
  before: readonly StoredPrice[],
  now: readonly StoredPrice[],
): GatheringSessionPriceValue[] => {
  const kept = written.flatMap((price) => {
    if (!price.id) return [price];
    const [known, current] = [find(before, price.id), find(now, price.id)];
    if (!current) return [];
    return [known ? mergeTicket(price, priceFromRecord(known), priceFromRecord(current)) : price];
  });
  const added = now.filter(({ id }) => !find(before, id)).map(priceFromRecord);
  return [...kept, ...added];
};
