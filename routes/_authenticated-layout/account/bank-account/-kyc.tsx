/*
 * Fetches the KYC page's code on demand, and like the IBAN page stands outside the account's
 * layout.
 */
import { createFileRoute, lazyRouteComponent } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/account/bank-account/kyc")({
  component: lazyRouteComponent(
    () => import("../../../../features/account/wallet-bank-account/BankAccountKycPage"),
    "BankAccountKycPage",
  ),
});
