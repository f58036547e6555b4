import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import type { ImportStatus } from "../../../core/graphql/types.generated";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Tag, type TagColor } from "../../../ui/controls/Tag";

const FailedImportPopover = patientLazy(async () => ({
  default: (await import("./FailedImportPopover")).FailedImportPopover,
}));

const looks: Partial<Record<string, [name: string, color: TagColor]>> = {
  DONE: ["Done", "success"],
  TO_CHECK: ["ToCheck", "warning"],
  ERROR: ["Error", "danger"],
  CANCELLED: ["Cancelled", "danger"],
  PENDING: ["Pending", "neutral"],
  IN_PROGRESS: ["InProgress", "neutral"],
};

interface DashboardImportTabStatusChipProps {
  status: ImportStatus;
  /** Some people could not be dealt with. */
  hasAlert?: boolean;
}

export const DashboardImportTabStatusChip = ({
  status,
  hasAlert = false,
}: DashboardImportTabStatusChipProps) => {
  const { t } = useTranslation("adminDashboard");
  const [name, color] = looks[status] ?? [];
  const chip = (
    <Tag
      color={hasAlert && status === "DONE" ? "warning" : (color ?? "neutral")}
      variant={hasAlert ? "plain" : "ghost"}
      {...(hasAlert && { iconRight: "WarningTriangleOutline" as const })}
    >
      {name && t(`components.DashboardImportTabStatusChip.${name}`)}
    </Tag>
  );
  if (status !== "ERROR") return chip;
  return (
    <Suspense fallback={chip}>
      <FailedImportPopover>{chip}</FailedImportPopover>
    </Suspense>
  );
};
