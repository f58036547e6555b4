import { useTranslation } from "react-i18next";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface FundSubventionsCountProps {
  count: number;
  className: string;
}

/** How many allowances pay for a campaign; nothing when none does. */
export const FundSubventionsCount = ({ count, className }: FundSubventionsCountProps) => {
  const { t } = useTranslation("core");
  if (count <= 0) return null;
  return (
    <Tooltip
      label={t("components.CatalogCampaignCard.fundSubventionsCount", { count })}
      className={className}
    >
      <span className="flex items-center gap-1 rounded-full bg-primary-lightest px-2 py-0.5 text-caption font-semibold text-primary-dark tabular-nums">
        <KitIcon name="PigOutline" />
        {count}
      </span>
    </Tooltip>
  );
};
