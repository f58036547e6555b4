/*
 * Offers a text search and a choice of statuses above the review table. Neither value is kept
 * here: both come from the review filters and go back through the same change function, each call
 * naming just the field it alters.
 */
import { useTranslation } from "react-i18next";
import type { BeneficiaryStatus } from "../../../core/graphql/types.generated";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import { StatusFilter } from "../review/StatusFilter";
import type { useReviewFilters } from "../review/useReviewFilters";

type AdminBeneficiaryProofsFiltersProps = Pick<
  ReturnType<typeof useReviewFilters<BeneficiaryStatus>>,
  "change" | "search" | "searchKey" | "statuses"
>;

export const AdminBeneficiaryProofsFilters = ({
  change,
  search,
  searchKey,
  statuses,
}: AdminBeneficiaryProofsFiltersProps) => {
  const { t } = useTranslation("adminUsers", {
    keyPrefix: "components.AdminBeneficiaryProofsFilters",
  });
  // The search text is given as a default value, which counts when the input mounts, so a new
  // searchKey is what makes it show another text. Clearing the input sends undefined, not an empty
  // search.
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
      <StatusFilter
        component="AdminBeneficiaryProofsFilters"
        approved="ACCEPTED"
        chosen={statuses}
        onChange={(chosen) => void change({ statuses: chosen })}
      />
    </div>
  );
};
