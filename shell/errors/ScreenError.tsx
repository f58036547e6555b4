import type { ErrorComponentProps } from "@tanstack/react-router";
import { PageLoader } from "../../ui/feedback/PageLoader";
import { ErrorState } from "./ErrorState";
import { findMaintenance } from "./maintenance";
import { MaintenancePage } from "./MaintenancePage";
import { useReloadForRelease } from "./useReloadForRelease";

/** Takes the place of a screen that failed, inside the menus around it; the next page clears it. */
export const ScreenError = ({ error }: ErrorComponentProps) => {
  const isReloading = useReloadForRelease(error);
  const maintenance = findMaintenance(error);
  if (maintenance) return <MaintenancePage {...maintenance} />;
  if (isReloading) return <PageLoader />;
  return <ErrorState error={error} />;
};
