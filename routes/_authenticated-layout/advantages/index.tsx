/*
 * Checks the search of the advantages page, so that the component reads only what the schema lets
 * through.
 */
import { createFileRoute } from "@tanstack/react-router";
import { advantagesSearchSchema } from "../../../features/allowances/advantages-page/advantagesSearchSchema";

export const Route = createFileRoute("/_authenticated-layout/advantages/")({
  validateSearch: advantagesSearchSchema,
});
