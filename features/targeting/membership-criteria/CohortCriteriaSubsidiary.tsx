import { useTranslation } from "react-i18next";
import { TreeSelector } from "../../../ui/forms/inputs/TreeSelector";
import { CohortCriteriaContent } from "../criterion-inputs/CohortCriteriaContent";
import { CohortCriteriaFailed } from "../criterion-inputs/CohortCriteriaFailed";
import { CohortCriteriaPopover } from "../criterion-inputs/CohortCriteriaPopover";
import { useCriteriaDescription } from "../criterion-inputs/useCriteriaDescription";
import type { CriterionProps } from "../editor/cohortCriteria";
import { companyTree, nodesOf } from "./companyTree";
import { useCohortUserCriteriaSubsidiaryQuery } from "./MembershipCriteria.generated";
import { textListSchema } from "./textListSchema";

/** Only for companies that have others below them. */
export const CohortCriteriaSubsidiary = ({
  value,
  onChange,
  disabled,
}: CriterionProps<string[]>) => {
  const { t } = useTranslation("cohort", { keyPrefix: "criterias.subsidiary" });
  const { generateCriteriaDescriptionFromArray } = useCriteriaDescription();
  const { data, error, refetch } = useCohortUserCriteriaSubsidiaryQuery();
  const tree = companyTree(data?.viewer?.company?.subsidiaryTree);
  if (error && !data) return <CohortCriteriaFailed onRetry={refetch} />;
  if (!tree) return null;

  const count = value?.length ?? 0;
  return (
    <CohortCriteriaPopover
      label={t("label")}
      description={generateCriteriaDescriptionFromArray(value, nodesOf(tree))}
      descriptionFallback={t("description.overflow", { count })}
      isFilled={count > 0}
      validationSchema={textListSchema}
      value={value}
      disabled={disabled}
      popOverClassName="sm:min-w-96"
    >
      <CohortCriteriaContent resetCount={count} onReset={() => onChange([])}>
        <TreeSelector
          aria-label={t("label")}
          tree={tree}
          value={value ?? []}
          onChange={(ids) => onChange([...ids])}
          addAllLabel={t("treeSelect.addAll")}
          removeAllLabel={t("treeSelect.removeAll")}
        />
      </CohortCriteriaContent>
    </CohortCriteriaPopover>
  );
};
