import { useMemo } from "react";
import type { CohortCriteriaOptions, CriterionProps } from "../editor/cohortCriteria";
import { RuleMessages } from "../criterion-inputs/RuleMessages";
import { ruleErrors } from "../criterion-inputs/ruleErrors";
import { contractSchema } from "./contractSchema";
import { useCohortUserCriteriaContractQuery } from "./MembershipCriteria.generated";
import { MetadataCriterion } from "./MetadataCriterion";

export const CohortCriteriaContract = ({
  options,
  disabled = false,
  ...props
}: CriterionProps<string[], CohortCriteriaOptions["contract"]>) => {
  const { data, error, refetch } = useCohortUserCriteriaContractQuery({
    fetchPolicy: "cache-and-network",
  });
  const rule = useMemo(() => contractSchema(options), [options]);
  return (
    <MetadataCriterion
      {...props}
      name="contract"
      entries={data?.viewer?.company?.admin?.membershipsMetadataContracts}
      error={error}
      onRetry={refetch}
      validationSchema={rule}
      // Everybody was let in, whatever the contract: any choice would be narrower.
      disabled={disabled || options?.requiredItems?.length === 0}
    >
      <RuleMessages icon="WarningTriangleOutline" messages={ruleErrors(rule, props.value)[""]} />
    </MetadataCriterion>
  );
};
