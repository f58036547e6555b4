/*
 * Tells why a synchronisation shows no result: it is active, waiting or has failed. Each state
 * returns its own alert, and any other status, COMPLETED among them, renders nothing.
 */
import { useTranslation } from "react-i18next";
import type { UserIntegrationSynchronisationStatus } from "../../../core/graphql/types.generated";
import { Alert } from "../../../ui/feedback/Alert";

/**
 * Failure codes with an explanation under "errors" in the translations. A code added here needs a
 * text there as well.
 */
const explained = new Set([
  "user-integration/provider-disabled",
  "feature/feature-disabled",
  "user-integration/job-already-running-on-connector",
]);

interface SynchronisationStatusAlertProps {
  status: UserIntegrationSynchronisationStatus;
  failureCode: string | null;
  providerName: string | undefined;
}

/** What keeps a synchronisation from having a result. */
export const SynchronisationStatusAlert = ({
  status,
  failureCode,
  providerName,
}: SynchronisationStatusAlertProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationView.alert",
  });
  // Shared by the three alerts; "as const" keeps the literal types that the props of Alert are
  // checked against.
  const look = { variant: "ghost", role: "status", className: "w-fit" } as const;
  if (status === "ACTIVE")
    return (
      <Alert color="warning" icon="SyncOutline" {...look}>
        {t("active")}
      </Alert>
    );
  if (status === "WAITING")
    return (
      <Alert color="neutral" icon="ClockOutline" {...look}>
        {t("waiting")}
      </Alert>
    );
  if (status !== "FAILED") return null;
  // A missing code, or one outside the set, falls back to the general failure text.
  return (
    <Alert color="danger" icon="CrossCircleOutline" {...look}>
      {failureCode !== null && explained.has(failureCode)
        ? t(`errors.${failureCode}`, { providerName })
        : t("failed")}
    </Alert>
  );
};
