/*
 * Edits whether there is a partner and between which union dates. The read and write of `partner`
 * turn the stored leaf into has, min and max and back, and useNullableCriteria stands between them
 * and the editor.
 */
import { useTranslation } from "react-i18next";
import { useNullableCriteria } from "../user-segment-record/useNullableCriteria";
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { partner } from "./relativeCriteria";
import { RelativeEditor } from "./RelativeEditor";

export const UserSegmentCriteriaPartner = ({
  criteria: { field },
  ...props
}: CriteriaEditorProps<"CriteriaDefinitionPartner">) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "criterias.partner.labels" });
  // Only the inner value is edited here, so no NullRows are shown.
  const { value, setInnerValue } = useNullableCriteria({ ...props, ...partner, field });
  return (
    <RelativeEditor
      group="partner"
      isBounded={false}
      labels={{
        without: t("withoutPartner"),
        with: t("withPartner"),
        min: t("minUnionDate"),
        max: t("maxUnionDate"),
      }}
      value={value.innerValue}
      onChange={setInnerValue}
    />
  );
};
