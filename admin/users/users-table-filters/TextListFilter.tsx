/*
 * Lists the values of a contract or worksite as lines to tick, with a grey last line for people
 * who have none. The ticks come from the filter, and each press sends a new filter with that value
 * toggled. The caller fetches the entries; this component decides between loader, error and list.
 */
import { useTranslation } from "react-i18next";
import { Loader } from "../../../ui/controls/Loader";
import { QueryError } from "../../../ui/feedback/QueryError";
import { toggleId } from "../../../ui/tables/selection";
import { withMembership } from "../users-list/usersFilter";
import type { FilterProps } from "./columnFilters";
import { FilterOptionLine } from "./FilterOptionLine";

interface TextListFilterProps extends FilterProps {
  /**
   * Also the key under companyMembership that is read and written, so it must match the filter's
   * own field.
   */
  name: "contract" | "worksite";
  /** The values that occur in the company; nothing until they are known. */
  entries: readonly { value: string | null }[] | undefined;
  loading: boolean;
  onRetry: () => unknown;
}

/** Any of the values that occur, or none at all. */
export const TextListFilter = ({
  name,
  entries,
  loading,
  onRetry,
  filter,
  onFilterChanged,
}: TextListFilterProps) => {
  const { t } = useTranslation();
  // A reload with entries already at hand keeps the list in place instead of flashing the loader.
  if (loading && !entries) return <Loader size="medium" className="mx-auto my-6" />;

  const chosen = filter.companyMembership?.[name]?.in ?? [];
  // Flattening an empty array drops entries without a value, which the grey line stands for.
  const values = (entries ?? []).flatMap(({ value }) => value || []);
  const line = (value: string) => ({
    checked: chosen.includes(value),
    onChange: () =>
      onFilterChanged(withMembership(filter, { [name]: { in: toggleId(chosen, value) } })),
  });
  return (
    <div className="max-h-[min(50dvh,24rem)] overflow-y-auto">
      {!entries && <QueryError size="small" onRetry={onRetry} />}
      {values
        .toSorted((a, b) => a.localeCompare(b))
        .map((value) => (
          <FilterOptionLine key={value} label={value} {...line(value)} />
        ))}
      <FilterOptionLine
        type="GREY"
        label={t("users.usersTableSortFilterPopover.filtering.filterUndefined")}
        {...line("")}
      />
    </div>
  );
};
