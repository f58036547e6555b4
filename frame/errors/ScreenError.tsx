import type { ErrorComponentProps } from "@tanstack/react-router";
import { useEffect } from "react";
import { isNetworkFailure } from "../../core/errors/graphqlErrors";
import { followRefusal } from "../../core/session/person";
import { PageLoader } from "../../ui/feedback/PageLoader";
import { lateComponent } from "../../core/timing/lateComponent";
import { ConnectionError } from "./ConnectionError";
import { ConnectionLost } from "./ConnectionLost";
import { ErrorState } from "./ErrorState";
import { findMaintenance } from "./maintenance";
import { isMissingPart, useReloadForRelease } from "./useReloadForRelease";

const MaintenancePage = lateComponent(
  async () => (await import("./MaintenancePage")).MaintenancePage,
);

const isConnectionLost = (error: unknown) =>
  error instanceof ConnectionError ||
  (isMissingPart(error) ? !navigator.onLine : isNetworkFailure(error));

/** Takes the place of a screen that failed, inside the menus around it; the next page clears it. */
export const ScreenError = ({ error }: ErrorComponentProps) => {
  // What was unsaved is gone with the screen before: nothing holds the person back any more.
  useEffect(() => void followRefusal(), [error]);
  const isReloading = useReloadForRelease(error);
  const maintenance = findMaintenance(error);
  if (maintenance) return <MaintenancePage {...maintenance} />;
  if (isConnectionLost(error)) return <ConnectionLost error={error} />;
  if (isReloading) return <PageLoader />;
  return <ErrorState error={error} />;
};
