/*
 * Holds the grantees' form back until the company's proof file settings have arrived, then turns
 * the allowance in the funnel state into the form's first values.
 */
import type { ComponentProps } from "react";
import { useCohortUserCriteriaProofFileCompanyConfigsQuery } from "../../../features/targeting/company-criteria/CompanyCriteria.generated";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { granteesDefaults } from "../funnel-frame/stepDefaults";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { SubventionGranteesStep } from "./SubventionGranteesStep";

/** The grantees' step with the stored audience: read without the company's papers it would lose criteria. */
export const StoredGrantees = (
  props: Omit<ComponentProps<typeof SubventionGranteesStep>, "defaultValues" | "toValues">,
) => {
  const {
    state: { subvention },
  } = useSubventionFunnelState();
  const { data, error, refetch } = useCohortUserCriteriaProofFileCompanyConfigsQuery();
  // Data is looked at before the error, so a form that is already open isn't replaced by an error
  // screen if both are present.
  if (!data) return error ? <QueryError onRetry={refetch} /> : <PageLoader />;
  // The step gets this function as well as its result: it reads the allowance again on submit and
  // must convert it with the same settings, or the two sets of values could not be compared.
  const toValues = (stored: typeof subvention) =>
    granteesDefaults(stored, data.viewer?.company?.proofFileCompanyConfigs);
  return (
    <SubventionGranteesStep {...props} defaultValues={toValues(subvention)} toValues={toValues} />
  );
};
