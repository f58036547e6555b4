import type { ReactNode } from "react";
import { AuthenticatedLayoutContext } from "../layout/AuthenticatedLayoutContext";
import type { Viewer, ViewerCompany } from "../start/routerContext";

interface TrackingProviderProps {
  viewer: Viewer;
  company: ViewerCompany;
  children: ReactNode;
}

export const TrackingProvider = ({ viewer, company, children }: TrackingProviderProps) => (
  <AuthenticatedLayoutContext value={{ viewer, company }}>{children}</AuthenticatedLayoutContext>
);
