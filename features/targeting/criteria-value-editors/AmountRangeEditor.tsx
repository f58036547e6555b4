/*
 * Edits a criterion on a number or a duration, with the rows for null above a minimum and a
 * maximum. useNullableCriteria supplies the current value and its setters; the flags go to
 * NullRows and the inner range to RangeFields. While `excludeNull` is set, both inputs are
 * disabled.
 */
import { useTranslation } from "react-i18next";
import { LoneNumberInput } from "../../../ui/forms/inputs/LoneNumberInput";
import { useNullableCriteria } from "../user-segment-record/useNullableCriteria";
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { NullRows } from "./NullRows";
import { durationRange, numberRange } from "./rangeCriteria";
import { RangeFields } from "./RangeFields";

interface AmountRangeEditorProps extends Pick<CriteriaEditorProps, "value" | "onChange"> {
  /**
   * Selects the texts, the range conversion and the unit together; durations are entered in
   * months.
   */
  group: "duration" | "number";
  field: string;
}

/** People with a value, with none, or with one between two numbers. */
export const AmountRangeEditor = ({ group, ...props }: AmountRangeEditorProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: `criterias.${group}.labels` });
  // setInnerValue is taken out because the rest is spread into NullRows, which doesn't accept it.
  const { setInnerValue, ...nulls } = useNullableCriteria({
    ...props,
    ...(group === "number" ? numberRange : durationRange),
  });
  return (
    <>
      <NullRows {...nulls} />
      <RangeFields
        group={group}
        labels={{ min: t("min"), max: t("max") }}
        range={nulls.value.innerValue ?? {}}
        onChange={setInnerValue}
        renderInput={({ bound: _, ...input }) => (
          <LoneNumberInput
            {...input}
            unit={group === "duration" ? "months" : undefined}
            disabled={nulls.value.excludeNull}
          />
        )}
      />
    </>
  );
};
