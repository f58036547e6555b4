/*
 * Reads the catalogue's search through a function of its own instead of an inline schema.
 */
import { createFileRoute } from "@tanstack/react-router";
import { readCatalogSearch } from "../../../features/catalog/catalogue-page/catalogSearchSchema";

export const Route = createFileRoute("/_authenticated-layout/catalog/")({
  validateSearch: readCatalogSearch,
});
