import { useTranslation } from "react-i18next";
import type { GatheringStatus } from "../../../core/graphql/types.generated";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import { isRegistrationWindowOpen } from "../event-records/isRegistrationWindowOpen";

interface FeaturedChipProps {
  gathering: {
    status: GatheringStatus;
    isHighlighted: boolean;
    sessionsInfo: Parameters<typeof isRegistrationWindowOpen>[0];
  };
  size?: "large" | "medium";
}

/** An event shows on the front page only while one can register. */
export const FeaturedChip = ({ gathering, size = "medium" }: FeaturedChipProps) => {
  const now = useNow();
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringAdminCard" });
  const { isHighlighted, sessionsInfo, status } = gathering;
  if (!isHighlighted || status === "CANCELLED" || !isRegistrationWindowOpen(sessionsInfo, now))
    return null;
  return (
    <Tag
      color="warning"
      iconLeft="StarsSolid"
      className={cn("shrink-0", size === "large" && "min-h-8 px-3")}
    >
      {t("isHighlighted")}
    </Tag>
  );
};
