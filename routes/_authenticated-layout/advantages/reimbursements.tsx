import { createFileRoute, notFound } from "@tanstack/react-router";
import { reimbursementsSearchSchema } from "../../../features/allowances/allowance-drawer/advantagesSearchSchema";

export const Route = createFileRoute("/_authenticated-layout/advantages/reimbursements")({
  validateSearch: reimbursementsSearchSchema,
  loader: async ({ context: { graphqlClient } }) => {
    const { ReimbursementsRouteDocument } =
      await import("../../../features/allowances/reimbursements-page/ReimbursementsPage.generated");
    const { data } = await graphqlClient.query({ query: ReimbursementsRouteDocument });
    if (!data?.viewer) throw notFound();
    return { viewer: data.viewer };
  },
});
