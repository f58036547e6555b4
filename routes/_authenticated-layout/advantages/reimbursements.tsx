/*
 * Checks the search and loads what the reimbursements page needs before it shows. One import
 * supplies the documents for two requests that run side by side.
 */
import { createFileRoute } from "@tanstack/react-router";
import { reimbursementsSearchSchema } from "../../../features/allowances/advantages-page/advantagesSearchSchema";
import { loadViewer } from "../../../shell/guards/loadViewer";

export const Route = createFileRoute("/_authenticated-layout/advantages/reimbursements")({
  validateSearch: reimbursementsSearchSchema,
  loader: async ({ context }) => {
    // Kept as a promise and shared, so neither request waits for the other to start.
    const documents =
      import("../../../features/allowances/reimbursements-page/ReimbursementsPage.generated");
    // Only the viewer's result is kept. If it fails, the whole loader fails, while a failed
    // payment status, or a failed import on that branch, is swallowed by its own catch.
    const [data] = await Promise.all([
      loadViewer(
        context,
        documents.then(({ ReimbursementsRouteDocument }) => ReimbursementsRouteDocument),
      ),
      // Its card stands above all else and would push it down. The page tells of a failure.
      documents
        .then(({ UserPaymentsStatusDocument: query }) => context.graphqlClient.query({ query }))
        .catch(() => {}),
    ]);
    return data;
  },
});
