/*
 * Decides who may enter the signed-in screens, and builds the context they read. The checks run in
 * a fixed order, and the first that fails throws a redirect.
 */
import { redirect } from "@tanstack/react-router";
import type { RouterContext } from "../../frame/session/routerContext";
import { requireAnswer } from "../../frame/errors/ConnectionError";
import { inOwnLanguage } from "../session/inOwnLanguage";
import { collectPermissions } from "./permissions";

interface GuardInput {
  context: RouterContext;
  search: { redirect?: string | undefined };
  location: { pathname: string };
}

/** Where a visitor goes on after signing in; partner pages come first, with what was kept behind. */
const keepRedirect = ({ search, location }: GuardInput) => {
  if (search.redirect === undefined) return {};
  const { pathname } = location;
  // From "/partner/a" with redirect "/orders" this gives "/partner/a?redirect=/orders"; from
  // elsewhere just "/orders".
  return {
    redirect: pathname.startsWith("/partner")
      ? `${pathname}?redirect=${search.redirect}`
      : search.redirect,
  };
};

export const authenticatedLayoutGuard = (input: GuardInput) => {
  // Has to come first, because a missing viewer is read as signed out below.
  requireAnswer(input.context);
  const { viewer } = input.context;
  if (!viewer) throw redirect({ to: "/auth/login", search: keepRedirect(input) });
  const permissions = collectPermissions([viewer.companyMembership]);
  // Stands before the company check, so these viewers need no company.
  if (permissions.has("backOffice_read")) throw redirect({ to: "/superadmin" });
  const { company } = viewer;
  if (!company || company.viewerIsSuspended) throw redirect({ to: "/suspended/orders" });
  return inOwnLanguage(viewer, { viewer, company, permissions });
};
