/*
 * Words the audience of one or more tickets as a single translated list, joined by commas. It
 * calls i18next directly rather than through a hook, so it works outside components.
 */
import i18next from "i18next";
import type {
  GatheringPriceQuotaType,
  GatheringSessionPriceCreateInput,
} from "../../../core/graphql/types.generated";

/** Of a stored ticket, or of one on its way there. */
type Audience = Pick<GatheringSessionPriceCreateInput, "childrenProperties" | "userProperties"> & {
  targets: readonly GatheringPriceQuotaType[];
};

/**
 * Null and absent criteria are passed over; a lone minimum of 0 counts as none, since it shuts
 * nobody out.
 */
const hasUserCriteria = ({ userProperties: user }: Audience) =>
  Boolean(user?.contract ?? user?.maxSeniorityInMonths ?? user?.minSeniorityInMonths);
const hasChildrenCriteria = ({ childrenProperties: children }: Audience) =>
  Boolean(children?.maxAge ?? children?.minAge);

/** Who may come, in a line; a "+" stands for criteria. */
export const formatSessionPricesTarget = (prices: readonly Audience[]): string => {
  // One ticket with criteria marks the target for the whole list: "users" beside
  // "usersWithCriteria" gives the latter once.
  const names: Record<GatheringPriceQuotaType, string> = {
    USER: prices.some(hasUserCriteria) ? "usersWithCriteria" : "users",
    PARTNER: "partner",
    CHILDREN: prices.some(hasChildrenCriteria) ? "childrenWithCriteria" : "children",
  };
  // Drops repeats and keeps the order of first sight; no prices give an empty string.
  const targets = new Set(prices.flatMap((price) => price.targets));
  return [...targets]
    .map((target) =>
      i18next.t(`gathering:utils.formatSessionPricesTarget.participants.${names[target]}`),
    )
    .join(", ");
};
