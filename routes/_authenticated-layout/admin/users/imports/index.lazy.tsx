/*
 * Opens the import view on the choice named in the address.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { ImportView } from "../../../../../admin/users/import-choice/ImportView";

/**
 * Route is declared below, which works because it is read only at render.
 */
const ImportsPage = () => <ImportView type={Route.useSearch().selected} />;

export const Route = createLazyFileRoute("/_authenticated-layout/admin/users/imports/")({
  component: ImportsPage,
});
