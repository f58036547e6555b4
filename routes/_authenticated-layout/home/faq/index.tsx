/*
 * Loads the company for the question page.
 */
import { createFileRoute } from "@tanstack/react-router";
import { companyLoader } from "../../../../shell/guards/companyLoader";

export const Route = createFileRoute("/_authenticated-layout/home/faq/")({
  // Only the context is passed on, not the other loader arguments.
  loader: ({ context }) => companyLoader({ context }),
});
