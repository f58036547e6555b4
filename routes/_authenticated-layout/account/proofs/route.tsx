/*
 * Shows PageLoader while the proofs route is pending, and sets nothing else.
 */
import { createFileRoute } from "@tanstack/react-router";
import { PageLoader } from "../../../../ui/feedback/PageLoader";

export const Route = createFileRoute("/_authenticated-layout/account/proofs")({
  pendingComponent: PageLoader,
});
