/*
 * Offers the contracts known for the selected company as a list to filter by, leaving the choosing
 * to the shared text list.
 */
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { FilterProps } from "./columnFilters";
import { useContractsListQuery } from "./ContractFilter.generated";
import { TextListFilter } from "./TextListFilter";

export const ContractFilter = (props: FilterProps) => {
  const { id: companyId } = useSelectedCompany();
  // Cached contracts show at once while a fresh list is fetched, so loading can be true with
  // entries already there.
  const { data, loading, refetch } = useContractsListQuery({
    variables: { companyId },
    fetchPolicy: "cache-and-network",
  });
  return (
    <TextListFilter
      {...props}
      name="contract"
      entries={data?.company?.admin?.membershipsMetadataContracts}
      loading={loading}
      onRetry={refetch}
    />
  );
};
