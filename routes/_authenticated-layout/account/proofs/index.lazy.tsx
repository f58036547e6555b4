/*
 * Draws the proofs view at the section's own address, as the index child of the proofs route.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { UserAccountProofsView } from "../../../../features/account/proof-files/UserAccountProofsView";

export const Route = createLazyFileRoute("/_authenticated-layout/account/proofs/")({
  component: UserAccountProofsView,
});
