import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useWorksitesListQuery } from "../user-record/UserRecord.generated";
import type { FilterProps } from "./columnFilters";
import { TextListFilter } from "./TextListFilter";

export const WorksiteFilter = (props: FilterProps) => {
  const { id: companyId } = useSelectedCompany();
  const { data, loading, refetch } = useWorksitesListQuery({ variables: { companyId } });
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
