/*
 * Gives the beneficiaries address its page, whose code loads when the route is visited or
 * preloaded.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { BeneficiariesPage } from "../../../features/account/beneficiaries/BeneficiariesPage";

export const Route = createLazyFileRoute("/_authenticated-layout/account/beneficiaries")({
  component: BeneficiariesPage,
});
