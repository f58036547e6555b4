import type { UserIntegrationSynchronisationStatus } from "../../../core/graphql/types.generated";
import type { KitIconName } from "../../../ui/icons/KitIcon";

interface Look {
  icon: KitIconName;
  color: string;
  /** The text of a state other than the end. */
  note?: string;
}

const looks: Partial<Record<string, Look>> = {
  COMPLETED: { icon: "CheckOutline", color: "text-success" },
  ACTIVE: { icon: "SyncOutline", color: "text-warning", note: "synchronisationActive" },
  WAITING: { icon: "ClockOutline", color: "text-neutral-dark", note: "synchronisationWaiting" },
  FAILED: { icon: "CrossOutline", color: "text-error", note: "synchronisationError" },
};

export const synchronisationLook = (status: UserIntegrationSynchronisationStatus): Look =>
  looks[status] ?? { icon: "AdvantageOutline", color: "" };

/** Reasons of a failure that have a text of their own. */
export const knownFailures = new Set([
  "user-integration/provider-disabled",
  "feature/feature-disabled",
  "user-integration/job-already-running-on-connector",
  "user-integration/connector-bad-credentials",
]);
