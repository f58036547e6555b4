import type { Domain } from "../domain";
import { mailedExports } from "./routes";

/** Dashboards, mailed exports and invoices. */
export const reports: Domain = {
  routes: { "/export/async": mailedExports },
};
