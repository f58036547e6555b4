import { layout, physical, rootRoute, route } from "@tanstack/virtual-file-routes";

const authenticated = "_authenticated-layout";

// Folders mirror the route ids. Only the routes that must not nest by their path are listed by hand:
// the bank account's forms fill the screen, outside the account's own layout.
export const routes = rootRoute("__root.tsx", [
  physical("", "."),
  layout("authenticated-layout", `${authenticated}/-route.tsx`, [
    route("/account/bank-account/iban", `${authenticated}/account/bank-account/-iban.tsx`),
    route("/account/bank-account/kyc", `${authenticated}/account/bank-account/-kyc.tsx`),
  ]),
]);
