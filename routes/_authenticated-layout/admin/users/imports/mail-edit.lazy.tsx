/*
 * Puts the mail edit view at imports/mail-edit. The view gets no props from the route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { MailEditView } from "../../../../../admin/users/import-choice/MailEditView";

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/mail-edit")({
  component: MailEditView,
});
