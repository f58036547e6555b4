import { Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { useCompanyMetricsDateSelectQuery } from "./DashboardGeneralTab.generated";
import { defaultPeriod, periodOptions, type PeriodOption, type PeriodRange } from "./periods";

// Heavier than all the charts, which don't wait for it.
const Select = patientLazy(async () => ({
  default: (await import("../../../ui/forms/inputs/select/ListSelect")).ListSelect<PeriodOption>,
}));

interface CompanyMetricsDateSelectProps {
  /** Its years are offered. */
  companyId: string;
  value?: PeriodOption | undefined;
  onChange: (option: PeriodOption) => void;
  width?: number;
  /** The period to show first. */
  initialRangeValue?: PeriodRange | undefined;
  /** Before the usual ones. */
  extraOptions?: PeriodOption[];
  /** Place, among all options, of the one to show first. */
  selectedIndex?: number;
  skipRootEl?: boolean;
}

/** Chooses the period that figures are about. */
export const CompanyMetricsDateSelect = ({
  companyId,
  value,
  onChange,
  initialRangeValue,
  extraOptions = [],
  selectedIndex,
  ...select
}: CompanyMetricsDateSelectProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "CompanyMetricsDateSelect" });
  const { data } = useCompanyMetricsDateSelectQuery({ variables: { companyId } });
  const optionsAt = (now: Date) => {
    const texts = { start: t("start"), lastMonth: t("lastMonth") };
    return [...extraOptions, ...periodOptions(data?.company?.createdAt ?? now, now, texts)];
  };
  const options = optionsAt(useNow());
  const [first] = useState(() => defaultPeriod(options, initialRangeValue, selectedIndex));
  const shown = value ?? first;

  return (
    <Suspense
      fallback={<Skeleton className="block h-12 rounded-lg" style={{ width: select.width }} />}
    >
      <Select
        aria-label={t("label")}
        options={options}
        // The same option in the language of now.
        value={options.find((option) => option.value === shown?.value) ?? shown ?? null}
        onChange={(chosen) => {
          // The last 30 days end when they are chosen, not when the page was drawn.
          const option = optionsAt(new Date()).find((one) => one.value === chosen?.value);
          if (option) onChange(option);
        }}
        {...select}
      />
    </Suspense>
  );
};
