/*
 * Answers permission questions from the set in the authenticated route's context.
 */
import { getRouteApi } from "@tanstack/react-router";
import type { Permission } from "./permissions";

const authenticatedRoute = getRouteApi("/_authenticated-layout");

export const usePermissions = () => {
  const { permissions } = authenticatedRoute.useRouteContext();
  return {
    hasAnyPermission: (names: readonly Permission[]) => names.some((name) => permissions.has(name)),
    // An empty list gives false here, although every alone would give true.
    hasAllPermissions: (names: readonly Permission[]) =>
      names.length > 0 && names.every((name) => permissions.has(name)),
  };
};
