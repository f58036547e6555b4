import { createFileRoute } from "@tanstack/react-router";

export const Route = createFileRoute(
  "/_authenticated-layout/admin/users/dashboard/beneficiaries-proofs/",
)();
