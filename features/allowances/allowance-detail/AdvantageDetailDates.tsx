import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { AdvantageDetailFragment } from "./AllowanceDetail.generated";

const recurrences = { MONTH: "month", QUARTER: "quarter", SEMESTER: "semester" } as const;

interface AdvantageDetailDatesProps {
  subvention: AdvantageDetailFragment["node"];
  ended: boolean;
}

/** Until when it can be used, and how often it comes anew. */
export const AdvantageDetailDates = ({ subvention, ended }: AdvantageDetailDatesProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageDetail" });
  const { endsAt, recurrence } = subvention;
  const iconClass = cn("shrink-0", ended ? "text-neutral-medium" : "text-primary-dark");
  return (
    <div
      className={cn(
        "flex w-full flex-wrap justify-center gap-x-6 gap-y-1 rounded-lg px-4 py-3 empty:hidden",
        ended ? "bg-neutral-lighter text-neutral-dark" : "bg-primary-lightest",
      )}
    >
      {(ended || endsAt) && (
        <Text as="div" className="flex items-center gap-2">
          <KitIcon name="ClockOutline" className={iconClass} />
          <span>
            {ended ? (
              t("date.ended")
            ) : (
              <Translation
                i18nKey="translation:AdvantageDetail.date.expireIn"
                values={{ date: endsAt }}
              />
            )}
          </span>
        </Text>
      )}
      {recurrence && recurrence !== "NONE" && (
        <Text as="div" className="flex items-center gap-2">
          <KitIcon name="RefreshOutline" className={iconClass} />
          {t(`recurrence.${recurrences[recurrence]}`)}
        </Text>
      )}
    </div>
  );
};
