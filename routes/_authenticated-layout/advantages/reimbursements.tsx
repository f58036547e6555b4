import { createFileRoute } from "@tanstack/react-router";
import { reimbursementsSearchSchema } from "../../../features/allowances/advantages-page/advantagesSearchSchema";
import { loadViewer } from "../../../shell/guards/loadViewer";

export const Route = createFileRoute("/_authenticated-layout/advantages/reimbursements")({
  validateSearch: reimbursementsSearchSchema,
  loader: ({ context }) =>
    loadViewer(
      context,
      import("../../../features/allowances/reimbursements-page/ReimbursementsPage.generated").then(
        (documents) => documents.ReimbursementsRouteDocument,
      ),
    ),
});
