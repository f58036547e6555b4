/*
 * Connects the editor for relatives to a criterion on children. The field and the settings in
 * `children` go to useNullableCriteria, whose inner value and setter drive RelativeEditor.
 * NullRows isn't needed, since having no children is a state of the inner value itself.
 */
import { useTranslation } from "react-i18next";
import { useNullableCriteria } from "../user-segment-record/useNullableCriteria";
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { children } from "./relativeCriteria";
import { RelativeEditor } from "./RelativeEditor";

export const UserSegmentCriteriaChildren = ({
  criteria: { field },
  ...props
}: CriteriaEditorProps<"CriteriaDefinitionChildren">) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "criterias.children.labels" });
  const { value, setInnerValue } = useNullableCriteria({ ...props, ...children, field });
  return (
    <RelativeEditor
      group="children"
      labels={{
        without: t("withoutChildren"),
        with: t("withChildren"),
        min: t("minBirthDate"),
        max: t("maxBirthDate"),
      }}
      value={value.innerValue}
      onChange={setInnerValue}
    />
  );
};
