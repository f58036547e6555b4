/*
 * Draws the subventions invoices tab; the guard tests expect the company page when subventions is
 * off.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { SubventionsInvoicesPage } from "../../../../../admin/company/allowance-invoices/SubventionsInvoicesPage";

export const Route = createLazyFileRoute(
  "/_authenticated-layout/admin/company/subventions-invoices",
)({
  component: SubventionsInvoicesPage,
});
