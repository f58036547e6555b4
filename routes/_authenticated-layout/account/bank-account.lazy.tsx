/*
 * Draws the bank account tab from a chunk apart from the route's other options.
 */
import { createLazyFileRoute } from "@tanstack/react-router";
import { BankAccountTab } from "../../../features/account/treasury-ibans/BankAccountTab";

export const Route = createLazyFileRoute("/_authenticated-layout/account/bank-account")({
  component: BankAccountTab,
});
