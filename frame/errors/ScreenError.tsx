import type { ErrorComponentProps } from "@tanstack/react-router";
import { useEffect } from "react";
import { followRefusal } from "../../core/session/person";
import { PageLoader } from "../../ui/feedback/PageLoader";
import { lateComponent } from "../../core/timing/lateComponent";
import { ConnectionLost } from "./ConnectionLost";
import { ErrorState } from "./ErrorState";
import { isNotLoaded } from "./isNotLoaded";
import { findMaintenance } from "./maintenance";
import { useMissingPart } from "./useMissingPart";

const MaintenancePage = lateComponent(
  async () => (await import("./MaintenancePage")).MaintenancePage,
);

/** Takes the place of a screen that failed, inside the menus around it; the next page clears it. */
export const ScreenError = ({ error }: Pick<ErrorComponentProps, "error">) => {
  // What was unsaved is gone with the screen before: nothing holds the person back any more.
  useEffect(() => void followRefusal(), [error]);
  const missingPart = useMissingPart(error);
  const maintenance = findMaintenance(error);
  if (maintenance) return <MaintenancePage {...maintenance} />;
  if (missingPart === "asking") return <PageLoader />;
  if (isNotLoaded(error) && missingPart !== "gone") return <ConnectionLost error={error} />;
  return <ErrorState error={error} />;
};
