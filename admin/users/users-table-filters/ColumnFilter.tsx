/*
 * Picks the filter control for a column by its kind and passes the current filter and its change
 * callback on. Four kinds have a control of their own; anything else is treated as a custom field
 * if it is described as one.
 */
import { AccessFilter } from "./AccessFilter";
import type { UsersTableSortFilterPopoverProps } from "./columnFilters";
import { ContractFilter } from "./ContractFilter";
import { CustomFieldColumnFilter } from "./CustomFieldColumnFilter";
import { SeniorityFilter } from "./SeniorityFilter";
import { WorksiteFilter } from "./WorksiteFilter";

/** The filter that belongs to a kind of column. */
export const ColumnFilter = ({
  type,
  headerTitle,
  customKey,
  customType,
  filter,
  onFilterChanged,
}: UsersTableSortFilterPopoverProps) => {
  const props = { filter, onFilterChanged };
  switch (type) {
    case "ACCESS":
      return <AccessFilter {...props} />;
    // The arrival date is filtered by seniority, not by a range of dates.
    case "ARRIVAL_DATE":
      return <SeniorityFilter {...props} />;
    case "CONTRACT":
      return <ContractFilter {...props} />;
    case "LOCATION":
      return <WorksiteFilter {...props} />;
    // Without both a key and a type there is nothing to filter by, so such a column gets no
    // control. The header's title then serves as the field's label.
    default:
      return customKey && customType ? (
        <CustomFieldColumnFilter
          {...props}
          customKey={customKey}
          customLabel={headerTitle}
          type={customType}
        />
      ) : null;
  }
};
