import type { CampaignStatus } from "../../../core/graphql/types.generated";
import { isBefore, type DateValue } from "../../../core/dates/dates";

interface Campaign {
  status: CampaignStatus;
  startsAt: DateValue;
  endsAt: DateValue;
}

/** Why employees don't see a campaign now. The platform's staff read French. */
export const hiddenReasons = ({ status, startsAt, endsAt }: Campaign): string[] => {
  const now = new Date();
  return [
    status === "DRAFT" && "La campagne est en brouillon",
    status === "UNPUBLISHED" && "La campagne est dépubliée",
    startsAt && isBefore(now, startsAt) && "La campagne n'a pas encore commencé",
    endsAt && isBefore(endsAt, now) && "La campagne est terminée",
  ].filter((reason) => typeof reason === "string");
};
