/*
 * Hands the viewer and their company down the tree through one context, which two hooks read, one
 * half each. Both throw when no provider stands above, so their callers needn't check for
 * undefined.
 */
import { createContext, useContext } from "react";
import type { Viewer, ViewerCompany } from "../session/routerContext";

interface AuthenticatedLayoutValue {
  viewer: Viewer;
  company: ViewerCompany;
}

export const AuthenticatedLayoutContext = createContext<AuthenticatedLayoutValue | undefined>(
  undefined,
);

export const useAuthenticatedUser = (): Viewer => {
  const value = useContext(AuthenticatedLayoutContext);
  if (!value) throw new Error("useAuthenticatedUser must be used within AuthenticatedLayout");
  return value.viewer;
};

export const useSelectedCompany = (): ViewerCompany => {
  const value = useContext(AuthenticatedLayoutContext);
  if (!value) throw new Error("useSelectedCompany must be used within AuthenticatedLayout");
  return value.company;
};
