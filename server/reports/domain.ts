import type { Domain } from "../domain";
import { reportResolvers } from "./resolvers";
import { mailedExports } from "./routes";
import { seedReports } from "./seed";

/** Dashboards, mailed exports and invoices. */
export const reports: Domain = {
  resolvers: [reportResolvers],
  routes: { "/export/async": mailedExports },
  seed: seedReports,
};
