/*
 * Draws the contacts tab; the guard tests expect /contacts/other to keep its address.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { AdminContactsPage } from "../../../../../admin/company/points-of-contact-administration/AdminContactsPage";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/company/contacts")({
  component: AdminContactsPage,
});
