/*
 * Fetches the IBAN page's code on demand; the page hangs under the authenticated layout, not the
 * account's own.
 */
import { createFileRoute, lazyRouteComponent } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/account/bank-account/iban")({
  component: lazyRouteComponent(
    () => import("../../../../features/account/wallet-bank-account/BankAccountIbanPage"),
    "BankAccountIbanPage",
  ),
});
