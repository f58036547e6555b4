import { useTranslation } from "react-i18next";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { AdvantageCardsFilterChip } from "./AdvantageCardsFilterChip";
import type { AdvantageCardsFilter } from "./advantageCardsFilters";

interface AdvantageCardsHeaderProps {
  inProgressAdvantagesCount: number | undefined;
  endedAdvantagesCount: number | undefined;
  value: AdvantageCardsFilter;
  onChange: (value: AdvantageCardsFilter) => void;
  loading: boolean;
}

export const AdvantageCardsHeader = ({
  inProgressAdvantagesCount = 0,
  endedAdvantagesCount = 0,
  value,
  onChange,
  loading,
}: AdvantageCardsHeaderProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "AdvantageCards" });
  return (
    <div className="flex flex-wrap items-center justify-between gap-3">
      {/* The page's own name, so it stands there from the first moment. */}
      <Text type="heading-2" as="h1">
        {t("title")}
      </Text>
      {loading ? (
        <div className="flex gap-2">
          <Skeleton className="h-9 w-32 rounded-full" />
          <Skeleton className="h-9 w-28 rounded-full" />
        </div>
      ) : (
        <div className="flex gap-2">
          <AdvantageCardsFilterChip
            state="active"
            text={t("inProgress", { count: inProgressAdvantagesCount })}
            currentFilter={value}
            onChange={onChange}
          />
          <AdvantageCardsFilterChip
            state="completed"
            text={t("terminated", { count: endedAdvantagesCount })}
            currentFilter={value}
            disabled={!endedAdvantagesCount}
            onChange={onChange}
          />
        </div>
      )}
    </div>
  );
};
