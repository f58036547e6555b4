import { redirect } from "@tanstack/react-router";
import { requireAnswer } from "../../frame/errors/ConnectionError";
import { collectPermissions } from "../guards/permissions";
import type { RouterContext } from "../../frame/session/routerContext";

/**
 * Whoever the employees' screens send here by a permission must also be let in, whatever their role
 * says; else the two would send the person back and forth for ever.
 */
export const superAdminGuard = ({ context }: { context: RouterContext }) => {
  requireAnswer(context);
  const { viewer } = context;
  const isStaff =
    viewer?.role === "SUPERADMIN" ||
    collectPermissions([viewer?.companyMembership]).has("backOffice_read");
  if (!isStaff) throw redirect({ to: "/auth/login" });
};
