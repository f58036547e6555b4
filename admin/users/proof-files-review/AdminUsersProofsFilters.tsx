/*
 * Lays out the controls that narrow the queue of proofs: a text search, a filter by company config
 * and a filter by status. No filter state is held here. The current values come in as props,
 * picked from the result of `useReviewFilters`, and each control reports back through `change`
 * with just the key it alters. An emptied search or an emptied choice of types is handed over as
 * `undefined`, not as an empty string or list.
 */
import { useTranslation } from "react-i18next";
import type { ProofFileStatus } from "../../../core/graphql/types.generated";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import { CheckFilter } from "../review/CheckFilter";
import { StatusFilter } from "../review/StatusFilter";
import type { useReviewFilters } from "../review/useReviewFilters";
import type { AdminUsersProofsFiltersFragment } from "./ProofFilesReview.generated";
import { proofTypeText } from "./proofTypes";

interface AdminUsersProofsFiltersProps extends Pick<
  ReturnType<typeof useReviewFilters<ProofFileStatus>>,
  "change" | "search" | "searchKey" | "statuses" | "types"
> {
  /**
   * The ids become the values in `types`; the names serve for display alone.
   */
  configs: readonly AdminUsersProofsFiltersFragment[];
}

export const AdminUsersProofsFilters = ({
  configs,
  change,
  search,
  searchKey,
  statuses,
  types,
}: AdminUsersProofsFiltersProps) => {
  // Also handed to `proofTypeText` with the prefix `config`: the name `salary` is looked up as
  // `config.salary`, while a name that a company made up is shown as it is.
  const { t } = useTranslation("adminUsers", { keyPrefix: "components.AdminUsersProofsFilters" });
  // `searchKey` is the React key of the search input, so a new key mounts the input afresh and
  // `search` is taken as its default value again.
  return (
    <div className="flex flex-wrap items-center gap-3">
      <SearchInput
        key={searchKey}
        fullwidth
        defaultValue={search}
        placeholder={t("search.placeholder")}
        onSearch={(text) => void change({ search: text || undefined })}
        className="min-w-52 flex-1"
      />
      <CheckFilter
        label={t("config.label")}
        options={configs.map(({ id, name }) => ({
          value: id,
          label: proofTypeText(name, t, "config"),
        }))}
        chosen={types}
        onChange={(chosen) => void change({ types: chosen.length ? chosen : undefined })}
      />
      <StatusFilter
        component="AdminUsersProofsFilters"
        approved="APPROVED"
        chosen={statuses}
        onChange={(chosen) => void change({ statuses: chosen })}
      />
    </div>
  );
};
