/*
 * Draws the two checkboxes for the null part of a criterion, followed by a divider. It keeps no
 * state: flags and toggles come from the caller's useNullableCriteria, whose setInnerValue is left
 * out of the props because the inner value is edited elsewhere.
 */
import { useTranslation } from "react-i18next";
import { Divider } from "../../../ui/controls/Divider";
import type { useNullableCriteria } from "../user-segment-record/useNullableCriteria";
import { HighlightedCheckbox } from "../criterion-inputs/HighlightedCheckbox";

/** Asks for people with any value, or for those without one too. */
export const NullRows = ({
  value,
  toggleExcludeNull,
  toggleIncludeNull,
}: Omit<ReturnType<typeof useNullableCriteria>, "setInnerValue">) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "criterias.null" });
  return (
    <>
      <HighlightedCheckbox
        label={t("IS_NOT_NULL")}
        checked={value.excludeNull}
        onCheckedChange={toggleExcludeNull}
      />
      <HighlightedCheckbox
        label={t("IS_NULL")}
        checked={value.includeNull}
        onCheckedChange={toggleIncludeNull}
      />
      <Divider top={2} bottom={2} />
    </>
  );
};
