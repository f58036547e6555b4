/*
 * Compares a campaign's status and dates with the present moment and collects every reason that
 * applies.
 */
import type { CampaignStatus } from "../../../core/graphql/types.generated";
import { isBefore, type DateValue } from "../../../core/dates/dates";

interface Campaign {
  status: CampaignStatus;
  startsAt: DateValue;
  endsAt: DateValue;
}

/** Why employees don't see a campaign now, as keys of texts. */
export const hiddenReasons = ({ status, startsAt, endsAt }: Campaign): string[] => {
  const now = new Date();
  // Conditions that fail leave false or null, which the filter removes; a missing date sets no
  // limit.
  return [
    status === "DRAFT" && "draft",
    status === "UNPUBLISHED" && "unpublished",
    startsAt && isBefore(now, startsAt) && "notStarted",
    endsAt && isBefore(endsAt, now) && "ended",
  ].filter((reason) => typeof reason === "string");
};
