/*
 * Guards the company settings and the routes nested below them.
 */
import { createFileRoute } from "@tanstack/react-router";

export const Route = createFileRoute("/_authenticated-layout/admin/company")({
  beforeLoad: async (input) => {
    // Imported on first use, which keeps the guard's code out of this route's own chunk.
    const { companyGuard } =
      await import("../../../../admin/company/company-settings-layout/companyGuard");
    return companyGuard(input);
  },
});
