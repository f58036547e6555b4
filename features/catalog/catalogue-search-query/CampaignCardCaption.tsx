import { useTranslation } from "react-i18next";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface CampaignCardCaptionProps {
  categories: readonly string[];
  fundSubventionsCount: number;
}

/** The line above a campaign's name: what it is about, and how many allowances pay for it. */
export const CampaignCardCaption = ({
  categories: [firstCategory, ...otherCategories],
  fundSubventionsCount: count,
}: CampaignCardCaptionProps) => {
  const { t } = useTranslation("core");
  return (
    <span className="flex min-h-6 items-center gap-2 text-note font-semibold tracking-wide text-neutral-medium">
      {firstCategory && (
        <span className="truncate uppercase">
          {firstCategory}
          {otherCategories.length > 0 && ` (+${otherCategories.length})`}
        </span>
      )}
      {count > 0 && (
        <Tooltip
          label={t("components.CatalogCampaignCard.fundSubventionsCount", { count })}
          className="relative z-1 shrink-0"
        >
          <span className="flex items-center gap-1 rounded-full bg-primary-lightest px-2 py-0.5 text-caption text-primary-dark tabular-nums">
            <KitIcon name="PigOutline" size={16} />
            {count}
          </span>
        </Tooltip>
      )}
    </span>
  );
};
