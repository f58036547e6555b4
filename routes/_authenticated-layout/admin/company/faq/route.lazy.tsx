/*
 * Draws the FAQ tab; the guard tests expect the company page instead when blockUpdateCompany is
 * on.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminFaqPage } from "../../../../../features/communication/question-categories-administration/AdminFaqPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/company/faq")({
  component: AdminFaqPage,
});
