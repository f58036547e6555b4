import { useFormContext, useWatch } from "react-hook-form";
import { CohortUserPreview } from "../../../features/targeting/recipients-preview/CohortUserPreview";
import { defaultCohortAdditionalFilters } from "../../../features/targeting/recipients-preview/defaultCohortAdditionalFilters";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { SubventionGranteesFormValues } from "./subventionGranteesSchema";

/** How many shares the answers so far give out. */
export const GranteesCount = () => {
  const { id } = useSelectedCompany();
  const { control } = useFormContext<SubventionGranteesFormValues>();
  const [cohort, granteeTypes, frozen, frozenAt] = useWatch({
    control,
    name: ["cohort", "grantees", "frozen", "frozenAt"],
  });
  return (
    <CohortUserPreview
      value={cohort}
      granteeTypes={granteeTypes}
      {...(frozen !== undefined && { frozen })}
      frozenAt={frozen ? null : (frozenAt ?? null)}
      additionalFilters={defaultCohortAdditionalFilters(id)}
      cohortExportFeature="subventions"
    />
  );
};
