/*
 * Leads the relation FAQ path to the company FAQ through a leaveTo component, which renders once
 * companyLoader has finished.
 */
import { createFileRoute } from "@tanstack/react-router";
import { companyLoader } from "../../../../../shell/guards/companyLoader";
import { leaveTo } from "../../../../../shell/not-found/leaveTo";

const AdminRelationFaqRedirect = leaveTo("/admin/company/faq");

export const Route = createFileRoute("/_authenticated-layout/admin/relation/faq/")({
  loader: companyLoader,
  component: AdminRelationFaqRedirect,
});
