/*
 * Edits a criterion on dates as a first and a last day. useNullableCriteria applies the read and
 * write of dateRange, so the fields handle Date objects while the stored leaf holds text.
 */
import { useTranslation } from "react-i18next";
import { useNullableCriteria } from "../user-segment-record/useNullableCriteria";
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { DayRangeFields } from "./DayRangeFields";
import { NullRows } from "./NullRows";
import { dateRange } from "./rangeCriteria";

export const UserSegmentCriteriaRangeDate = ({
  criteria: { field },
  ...props
}: CriteriaEditorProps<"CriteriaDefinitionRangeDate">) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "criterias.date.labels" });
  // The rest carries the value that both NullRows and the day fields use.
  const { setInnerValue, ...nulls } = useNullableCriteria({ ...props, ...dateRange, field });
  return (
    <>
      <NullRows {...nulls} />
      <DayRangeFields
        group="date"
        labels={{ min: t("min"), max: t("max") }}
        range={nulls.value.innerValue ?? {}}
        onChange={setInnerValue}
        disabled={nulls.value.excludeNull}
      />
    </>
  );
};
