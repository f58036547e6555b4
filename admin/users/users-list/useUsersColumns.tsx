/*
 * Builds the table's columns in their fixed order: name, contract, arrival date, location,
 * subsidiaries, the fields chosen for display, and access last. A header carries the filter of its
 * column and a cell reads one value from the row. Filter and sorter belong to the caller, so the
 * headers show the current ones and report changes through the callbacks. The chosen fields come
 * from the display context, in the order they have there.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import type { TreeNode } from "../../../ui/forms/inputs/treeNodes";
import type { DataColumn, Sort } from "../../../ui/tables/columns";
import type { BuiltInFieldKey } from "../users-table-display/displayFields";
import { useUsersTableDisplay } from "../users-table-display/UsersTableDisplayContext";
import {
  sortIdOf,
  type FilterProps,
  type UsersTableColumnKind,
} from "../users-table-filters/columnFilters";
import { UsersTableSortFilterPopover } from "../users-table-filters/UsersTableSortFilterPopover";
import { UserTableSubsidaryFilter } from "../users-table-filters/UserTableSubsidaryFilter";
import { PendingBeneficiariesToggle } from "./PendingBeneficiariesToggle";
import { UserAccessChip } from "./UserAccessChip";
import { UserNameCell } from "./UserNameCell";
import { UsersTableCell } from "./UsersTableCell";
import type { UsersTableRow } from "./usersTableRow";
import type { UsersSortId } from "./useUsersSearch";

export interface UsersColumnsOptions extends FilterProps {
  /**
   * Undefined while no column is sorted.
   */
  sorter: Sort<UsersSortId> | undefined;
  onSorterChanged: (sorter: Sort<UsersSortId>) => void;
  /** How many members have a beneficiary to review. */
  pendingBeneficiaries: number;
  blockCreateUpdateUser: boolean;
  /** The companies below the selected one; their column shows only when there are any. */
  subsidiaries: readonly TreeNode[];
}

/**
 * Ties a field to the kind of filter in its header and to the value in its cells.
 */
interface OptionalColumn {
  kind: UsersTableColumnKind;
  read: (row: UsersTableRow) => unknown;
}

/** The optional columns that are not the company's own: each that can be chosen is here. */
const optional: Partial<Record<string, OptionalColumn>> = {
  leftAt: { kind: "LEFTAT", read: ({ leftAt }) => leftAt },
  birthdate: { kind: "BIRTHDATE", read: ({ birthdate }) => birthdate },
  nationality: { kind: "NATIONALITY", read: ({ nationality }) => nationality },
  jobTitle: { kind: "JOBTITLE", read: ({ jobTitle }) => jobTitle },
} satisfies Record<BuiltInFieldKey, OptionalColumn>;

export const useUsersColumns = (options: UsersColumnsOptions): DataColumn<UsersTableRow>[] => {
  // What remains in list is what the filter popovers need, so it can be spread into each of them.
  const { pendingBeneficiaries, blockCreateUpdateUser, subsidiaries, ...list } = options;
  const { filter, onFilterChanged, sorter } = list;
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersTable.columnHeaders" });
  const { displayTable } = useUsersTableDisplay();
  const company = useSelectedCompany();

  // Gives the direction to the column that is sorted and undefined to the others, so at most the
  // matching header is marked.
  const sortedBy = (type: UsersTableColumnKind) =>
    sorter?.id === sortIdOf(type) ? sorter.direction : undefined;
  // For columns that filter but don't sort: they set neither the sorting flag nor a sorted
  // direction.
  const plain = (
    id: string,
    type: UsersTableColumnKind,
    headerTitle: string,
    read: (row: UsersTableRow) => unknown,
  ): DataColumn<UsersTableRow> => ({
    id,
    header: <UsersTableSortFilterPopover {...list} type={type} headerTitle={headerTitle} />,
    // The value may be of any type, but only filled strings and numbers are printed. Null, "" and
    // 0 show as not specified.
    cell: (row) => <UsersTableCell value={read(row)} />,
  });

  // The subsidiaries column is always in the array and merely hidden when there are none. Its
  // filter is a tree with the selected company as the root, so that company can be picked as well.
  return [
    {
      id: "name",
      header: (
        <span className="flex items-center gap-1">
          <UsersTableSortFilterPopover {...list} type="NAME" headerTitle={t("user")} sorting />
          <PendingBeneficiariesToggle
            count={pendingBeneficiaries}
            filter={filter}
            onFilterChanged={onFilterChanged}
          />
        </span>
      ),
      sorted: sortedBy("NAME"),
      width: 250,
      cell: (row) => <UserNameCell row={row} blocked={blockCreateUpdateUser} />,
    },
    plain("contract", "CONTRACT", t("contract"), ({ contract }) => contract),
    plain("arrivalDate", "ARRIVAL_DATE", t("arrivalDate"), ({ arrivalDate }) => arrivalDate),
    plain("location", "LOCATION", t("location"), ({ localization }) => localization),
    {
      id: "subsidiaries",
      hidden: !subsidiaries.length,
      header: (
        <UserTableSubsidaryFilter
          filter={filter}
          onFilterChanged={onFilterChanged}
          subsidiaries={{
            key: company.id,
            value: company.id,
            label: company.displayName ?? company.name,
            children: subsidiaries,
          }}
        />
      ),
      cell: ({ companyName }) => <UsersTableCell value={companyName} />,
    },
    ...displayTable.map(({ key, label, custom, type }): DataColumn<UsersTableRow> => {
      // A custom field is never looked up among the built-in ones, so one with the key "jobTitle"
      // still reads the company's own value.
      const builtIn = custom ? undefined : optional[key];
      // Also covers a key that the table of optional columns doesn't know.
      const kind = builtIn?.kind ?? "CUSTOM";
      // The prefix keeps the ids unique: a custom field with the key "location" becomes
      // "display-location" and doesn't clash with the fixed column. Of these columns only
      // nationality can be sorted, so the flag and the direction are both tied to that kind.
      return {
        id: `display-${key}`,
        header: (
          <UsersTableSortFilterPopover
            {...list}
            type={kind}
            headerTitle={label}
            customKey={key}
            customType={type}
            sorting={kind === "NATIONALITY"}
          />
        ),
        sorted: kind === "NATIONALITY" ? sortedBy(kind) : undefined,
        // However many are shown, their words stay whole: the table scrolls.
        width: 130,
        // A row without custom fields, or without this one, gives undefined and shows as not
        // specified.
        cell: (row) => (
          <UsersTableCell value={builtIn ? builtIn.read(row) : row.customFields?.[key]} />
        ),
      };
    }),
    {
      id: "access",
      header: <UsersTableSortFilterPopover {...list} type="ACCESS" headerTitle={t("access")} />,
      // The chip takes the row's fields as its props and uses three of them: deactivatedAt, status
      // and role.
      cell: (row) => <UserAccessChip {...row} />,
    },
  ];
};
