/*
 * Turns the ticket of the form into the API's input. A price or cap of 0 is left out just as null
 * is, while targets goes along even when it is empty. Criteria are sent where an audience has
 * filters; an audience without them is open to all.
 */
import type {
  GatheringPriceQuotaType,
  GatheringSessionPriceCreateInput,
} from "../../../core/graphql/types.generated";
import type { GatheringSessionPriceValue } from "./gatheringSessionFormValues";
import { writeUserProperties } from "./ticketCriteria";

/** What the API takes of a ticket; what is empty is left out. */
export const priceToInput = ({
  id,
  name,
  price,
  maxTicketCount,
  targets,
}: GatheringSessionPriceValue): GatheringSessionPriceCreateInput => {
  const { USER: user, CHILDREN: children, PARTNER: partner } = targets;
  // The order is set here, not by the stored ticket: ["CHILDREN", "USER"] goes back as ["USER",
  // "CHILDREN"].
  const chosen: GatheringPriceQuotaType[] = [];
  if (user) chosen.push("USER");
  if (children) chosen.push("CHILDREN");
  if (partner) chosen.push("PARTNER");
  const criteria = user?.selection?.filters;
  const childrenCriteria = children?.filters;
  return {
    ...(id && { id }),
    name,
    ...(price && { price }),
    ...(maxTicketCount && { maxTicketCount }),
    ...(user?.userMaxTicketCount && { userMaxTicketCount: user.userMaxTicketCount }),
    targets: chosen,
    ...(criteria && {
      userProperties: writeUserProperties(criteria),
    }),
    ...(childrenCriteria && {
      childrenProperties: {
        maxAge: childrenCriteria.age?.lte,
        minAge: childrenCriteria.age?.gte,
      },
    }),
  };
};
