/*
 * Loads the possible values of one criterion for the selected company and offers them as options.
 * The list is drawn in every state, with no options from the query until data arrives, and a
 * loader or an error with a retry appears below it.
 */
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import type { CriteriaEditorProps } from "./criteriaEditorProps";
import { useUserSegmentCriteriaDynamicSelectPossibleValuesQuery } from "./UserSegmentCriteriaDynamicSelect.generated";
import { UserSegmentCriteriaOptions } from "./UserSegmentCriteriaOptions";

/** Offers the values that occur among the company's people. */
export const UserSegmentCriteriaDynamicSelect = ({
  criteria: { id, field },
  ...props
}: CriteriaEditorProps<"CriteriaDefinitionDynamicSelect">) => {
  const company = useSelectedCompany();
  // With this flag off, Apollo doesn't render again merely because a refetch has started.
  const { data, loading, error, refetch } = useUserSegmentCriteriaDynamicSelectPossibleValuesQuery({
    variables: { companyId: company.id, criteriaDefinitionId: id },
    notifyOnNetworkStatusChange: false,
  });
  // The count is part of the label only: a value "Paris" that occurs 12 times reads "Paris (12)",
  // while "Paris" is what gets chosen.
  const options = (data?.company?.criteriaPossibleValues ?? []).map(({ value, count }) => ({
    value,
    label: `${value} (${count})`,
  }));
  return (
    <>
      <UserSegmentCriteriaOptions field={field} options={options} {...props} />
      {loading && <Loader size="medium" className="mx-auto my-4" />}
      {error && <QueryError size="small" as="h2" onRetry={refetch} />}
    </>
  );
};
