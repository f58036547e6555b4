import type { CriterionProps } from "../editor/cohortCriteria";
import { useCohortUserCriteriaWorksiteQuery } from "./MembershipCriteria.generated";
import { MetadataCriterion } from "./MetadataCriterion";
import { textListSchema } from "./textListSchema";

export const CohortCriteriaWorksite = (props: CriterionProps<string[]>) => {
  const { data, error, refetch } = useCohortUserCriteriaWorksiteQuery({
    fetchPolicy: "cache-and-network",
  });
  return (
    <MetadataCriterion
      {...props}
      name="worksite"
      entries={data?.viewer?.company?.admin?.membershipsMetadataWorksites}
      error={error}
      onRetry={refetch}
      validationSchema={textListSchema}
    />
  );
};
