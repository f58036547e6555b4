import type { GatheringSessionPriceValue } from "../session-form/gatheringSessionFormValues";

/** Tickets as they are written now, each with the id of the stored one that has its name. */
export const knownTickets = (
  written: readonly GatheringSessionPriceValue[],
  stored: readonly { id: string; name: string }[],
): GatheringSessionPriceValue[] => {
  const left = [...stored];
  return written.map((price) => {
    const index = left.findIndex(({ name }) => name === price.name);
    const [known] = index < 0 ? [] : left.splice(index, 1);
    return known ? { ...price, id: known.id } : price;
  });
};
