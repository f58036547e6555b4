import type { CriterionProps } from "../editor/cohortCriteria";
import { useCohortUserCriteriaJobTitleQuery } from "./MembershipCriteria.generated";
import { MetadataCriterion } from "./MetadataCriterion";
import { textListSchema } from "./textListSchema";

export const CohortCriteriaJobTitle = (props: CriterionProps<string[]>) => {
  const { data, error, refetch } = useCohortUserCriteriaJobTitleQuery({
    fetchPolicy: "cache-and-network",
  });
  return (
    <MetadataCriterion
      {...props}
      name="jobTitle"
      entries={data?.viewer?.company?.admin?.membershipsMetadataJobTitles}
      error={error}
      onRetry={refetch}
      validationSchema={textListSchema}
    />
  );
};
