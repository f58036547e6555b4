import type { CampaignRecord } from "../catalog/records";
import type { Entity } from "../collection";

/** An export that is being written; it goes once its mail has left. */
export interface RunningExportRecord extends Entity {
  __typename: "RunningExport";
}

/** Somebody has looked at a campaign. Only counts of it leave the server. */
export interface CampaignVisitRecord extends Entity {
  __typename: "CampaignVisit";
  companyId: string;
  userId: string;
  campaign: CampaignRecord;
  createdAt: string;
}
