import { Collection } from "../collection";
import type { RunningExportRecord } from "./records";

export const createReportsTables = () => ({
  runningExports: new Collection<RunningExportRecord>(),
});
