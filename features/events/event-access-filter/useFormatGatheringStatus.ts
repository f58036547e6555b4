/*
 * Gives the translated name of an event's status, or undefined for a status that has no text.
 */
import { useTranslation } from "react-i18next";
import type { GatheringStatus } from "../../../core/graphql/types.generated";

/**
 * The satisfies clause makes a status added to the type fail to compile until it is listed here,
 * even if as undefined.
 */
const texts = {
  DRAFT: "draft",
  CANCELLED: "cancelled",
  COMPLETED: "done",
  IN_PROGRESS: "inProgress",
  UPCOMING: "incoming",
  DELETED: undefined,
} as const satisfies Record<GatheringStatus, string | undefined>;

export const useFormatGatheringStatus = () => {
  const { t } = useTranslation("gathering", { keyPrefix: "utils.formatGatheringStatus.status" });
  const formatGatheringStatus = (status: GatheringStatus): string | undefined => {
    const text = texts[status];
    return text && t(text);
  };
  return { formatGatheringStatus };
};
