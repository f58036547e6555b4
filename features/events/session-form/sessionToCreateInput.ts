import type { GatheringSessionCreateInput } from "../../../core/graphql/types.generated";
import type { GatheringSessionFormValues } from "./gatheringSessionFormValues";
import { priceToInput } from "./priceToInput";

/** A new session, for the API. Its id so far meant something to the form only. */
export const sessionToCreateInput = ({
  name,
  address,
  sessionStart,
  sessionEnd,
  registrationStart,
  registrationEnd,
  maxTicketCount,
  prices,
}: GatheringSessionFormValues): GatheringSessionCreateInput => ({
  name: name ?? "",
  registrationStart,
  registrationEnd,
  sessionStart,
  sessionEnd,
  customLocation: address,
  ...(maxTicketCount && { maxTicketCount }),
  prices: prices.map(priceToInput),
});
