/*
 * Fetches the worksites of the selected company and hands them to TextListFilter. With
 * cache-and-network, cached worksites show at once while a request brings newer ones.
 */
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { FilterProps } from "./columnFilters";
import { TextListFilter } from "./TextListFilter";
import { useWorksitesListQuery } from "./WorksiteFilter.generated";

export const WorksiteFilter = (props: FilterProps) => {
  const { id: companyId } = useSelectedCompany();
  const { data, loading, refetch } = useWorksitesListQuery({
    variables: { companyId },
    fetchPolicy: "cache-and-network",
  });
  return (
    <TextListFilter
      {...props}
      name="worksite"
      entries={data?.company?.admin?.membershipsMetadataWorksites}
      loading={loading}
      onRetry={refetch}
    />
  );
};
