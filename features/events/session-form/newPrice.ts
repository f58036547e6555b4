import type { GatheringSessionPriceValue } from "./gatheringSessionFormValues";

export const emptyPrice: GatheringSessionPriceValue = {
  name: "",
  price: null,
  maxTicketCount: null,
  targets: {},
};

/** A new ticket like another one, and not sold yet. */
export const copyPrice = ({
  name,
  price = null,
  maxTicketCount = null,
  targets,
}: GatheringSessionPriceValue): GatheringSessionPriceValue => ({
  name: name && `${name} (Copy)`,
  price,
  maxTicketCount,
  targets,
});
