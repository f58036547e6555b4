import type { GatheringPriceQuotaType } from "../../../core/graphql/types.generated";
import type {
  GatheringSessionPriceTargets,
  GatheringSessionPriceValue,
} from "./gatheringSessionFormValues";
import { readUserProperties, type StoredUserProperties } from "./ticketCriteria";

type Maybe<Value> = Value | null;

/** A stored ticket, as far as a screen has read it. */
export interface StoredPrice {
  id: string;
  name: string;
  price: number;
  maxTicketCount: Maybe<number>;
  ticketsCount: number;
  targets: readonly GatheringPriceQuotaType[];
  userMaxTicketCount?: Maybe<number>;
  /** Whole: a condition that a screen doesn't ask for would be gone once it saves the ticket. */
  userProperties: Maybe<StoredUserProperties>;
  childrenProperties: Maybe<{ minAge: Maybe<number>; maxAge: Maybe<number> }>;
}

const readTargets = ({
  targets,
  userMaxTicketCount = null,
  userProperties: user,
  childrenProperties: children,
}: StoredPrice): GatheringSessionPriceTargets => ({
  PARTNER: targets.includes("PARTNER"),
  ...(targets.includes("CHILDREN") && {
    CHILDREN: children
      ? {
          mode: "FILTER",
          // Everybody is 0 or older: that is no bound, and the form takes none below 1.
          filters: { age: { gte: children.minAge || null, lte: children.maxAge } },
        }
      : { mode: "ALL" },
  }),
  ...(targets.includes("USER") && {
    USER: {
      userMaxTicketCount,
      selection: user
        ? {
            mode: "FILTER",
            filters: readUserProperties(user),
          }
        : { mode: "ALL" },
    },
  }),
});

/** What is free or unlimited has no price or cap in the form. */
export const priceFromRecord = (stored: StoredPrice): GatheringSessionPriceValue => {
  const { id, name, price, maxTicketCount, ticketsCount } = stored;
  return {
    name,
    targets: readTargets(stored),
    ...(price && { price }),
    ...(maxTicketCount && { maxTicketCount }),
    ...(id && { id }),
    ...(ticketsCount && { ticketsCount }),
  };
};
