import { useTranslation } from "react-i18next";
import type { GatheringStatus } from "../../../core/graphql/types.generated";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";

const looks = {
  UPCOMING: { color: "info", text: "incoming" },
  IN_PROGRESS: { color: "success", text: "inProgress" },
  COMPLETED: { color: "neutral", text: "done" },
  CANCELLED: { color: "danger", text: "cancelled" },
  DELETED: { color: "danger", text: "deleted" },
} as const;

interface GatheringStatusChipProps {
  status: GatheringStatus;
  size?: "large" | "medium";
  className?: string;
}

/** The state of an event's life; a draft has none yet. */
export const GatheringStatusChip = ({
  status,
  size = "large",
  className,
}: GatheringStatusChipProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringStatusChip.status" });
  if (status === "DRAFT") return null;
  const { color, text } = looks[status];
  return (
    <Tag color={color} className={cn("shrink-0", size === "large" && "min-h-8 px-3", className)}>
      {t(text)}
    </Tag>
  );
};
