/*
 * Puts a condition on addresses below the FAQ tab.
 */
import { createFileRoute } from "@tanstack/react-router";
import { requireTab } from "../../../../../admin/company/company-settings-layout/requireTab";

export const Route = createFileRoute("/_authenticated-layout/admin/company/faq/$")({
  // Negated: requireTab gets true while blockUpdateCompany is off.
  loader: ({ context: { company } }) => requireTab(!company.features.blockUpdateCompany),
});
