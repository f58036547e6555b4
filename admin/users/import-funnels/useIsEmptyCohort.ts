import { useApolloClient } from "@apollo/client/react";
import type { CohortUserValue } from "../../../features/targeting/audience/cohortUserValue";
import { cohortToUsersFilter } from "../../../features/targeting/audience/cohortToUsersFilter";
import { defaultCohortAdditionalFilters } from "../../../features/targeting/recipients-preview/defaultCohortAdditionalFilters";
import { CohortUserPreviewDocument } from "../../../features/targeting/recipients-preview/RecipientsPreview.generated";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";

/** Asks whether an audience reaches nobody right now. A count that fails says nothing of it. */
export const useIsEmptyCohort = () => {
  const client = useApolloClient();
  const { id: companyId } = useSelectedCompany();
  return async (cohort: CohortUserValue): Promise<boolean> => {
    const filter = { ...defaultCohortAdditionalFilters(companyId), ...cohortToUsersFilter(cohort) };
    const answer = await client
      .query({
        query: CohortUserPreviewDocument,
        variables: { filter },
        fetchPolicy: "network-only",
      })
      .catch(() => undefined);
    return answer?.data?.cohortUserPreviewCount.userCount === 0;
  };
};
