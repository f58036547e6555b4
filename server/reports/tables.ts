import { Collection } from "../collection";
import type { CampaignVisitRecord, RunningExportRecord } from "./records";

export const createReportsTables = () => ({
  campaignVisits: new Collection<CampaignVisitRecord>(),
  runningExports: new Collection<RunningExportRecord>(),
});
