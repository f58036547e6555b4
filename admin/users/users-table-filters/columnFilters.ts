/*
 * Holds what the headers, panels and filters of the users table share: their props, the kinds of
 * column, and the rules for which kinds filter, when a filter counts as active and what a kind
 * sorts by. The header and its open panel both ask these functions, so they agree on the mark and
 * the content.
 */
import type { CompanyCustomFieldType } from "../../../core/graphql/types.generated";
import type { Sort } from "../../../ui/tables/columns";
import type { UsersFilter } from "../users-list/usersFilter";
import type { UsersSortId } from "../users-list/useUsersSearch";

export type UsersTableColumnKind =
  | "ACCESS"
  | "ARRIVAL_DATE"
  | "BIRTHDATE"
  | "CONTRACT"
  | "CUSTOM"
  | "JOBTITLE"
  | "LEFTAT"
  | "LOCATION"
  | "NAME"
  | "NATIONALITY";

export interface FilterProps {
  filter: UsersFilter;
  onFilterChanged: (filter: UsersFilter) => void;
}

export interface UsersTableSortFilterPopoverProps extends FilterProps {
  headerTitle: string;
  type: UsersTableColumnKind;
  /**
   * Both reach ColumnFilter through the props that SortFilterPanel spreads.
   */
  customKey?: string | undefined;
  customType?: CompanyCustomFieldType | undefined;
  sorter: Sort<UsersSortId> | undefined;
  onSorterChanged: (sorter: Sort<UsersSortId>) => void;
  /** The list can be sorted by this column. */
  sorting?: boolean;
}

/**
 * A kind listed here gets a menu even if the column doesn't sort, and SortFilterPanel then draws
 * ColumnFilter in it.
 */
const filtered: ReadonlySet<UsersTableColumnKind> = new Set([
  "ACCESS",
  "ARRIVAL_DATE",
  "CONTRACT",
  "CUSTOM",
  "LOCATION",
]);
export const hasFilter = (type: UsersTableColumnKind): boolean => filtered.has(type);

/** Whether a column restricts the list now. */
export const isInForce = ({ companyMembership }: UsersFilter, type: UsersTableColumnKind) => {
  // An empty list restricts nothing: a contract filter whose last value was unticked is { in: [] }
  // and leaves the header unmarked.
  const { contract, seniority, worksite, state } = companyMembership ?? {};
  switch (type) {
    case "ACCESS":
      return Boolean(state?.include?.length);
    case "ARRIVAL_DATE":
      return Boolean(seniority?.gte);
    case "CONTRACT":
      return Boolean(contract?.in.length);
    case "LOCATION":
      return Boolean(worksite?.in.length);
    default:
      return false;
  }
};

/** The column by which a kind sorts. */
export const sortIdOf = (type: UsersTableColumnKind): UsersSortId =>
  type === "NATIONALITY" ? "nationality" : "lastName";
