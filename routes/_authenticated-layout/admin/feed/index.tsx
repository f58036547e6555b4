import { createFileRoute } from "@tanstack/react-router";
import { companyLoader } from "../../../../shell/guards/companyLoader";

export const Route = createFileRoute("/_authenticated-layout/admin/feed/")({
  loader: ({ context }) => companyLoader({ context }),
});
