/*
 * Filters a custom field's column by a range, and by text as well where the field holds texts.
 * Both inputs read the same entry of the filter and write through the same callback.
 */
import { withCustomField, type CustomFieldFilter } from "../users-list/usersFilter";
import type { CompanyCustomFieldType } from "../../../core/graphql/types.generated";
import type { FilterProps } from "./columnFilters";
import { MinMaxFilter } from "./MinMaxFilter";
import { TextFilter } from "./TextFilter";

interface CustomFieldColumnFilterProps extends FilterProps {
  type: CompanyCustomFieldType;
  customKey: string;
  customLabel: string;
}

/** A range for every field, and a text for those that hold texts: the last one used counts. */
export const CustomFieldColumnFilter = ({
  filter,
  onFilterChanged,
  type,
  customKey,
  customLabel,
}: CustomFieldColumnFilterProps) => {
  // At most one entry per key is expected, as withCustomField keeps it; undefined means the field
  // has no condition yet.
  const entry = filter.companyMembership?.customFields?.find(({ key }) => key === customKey);
  const props = {
    customFieldFilter: entry,
    fieldKey: customKey,
    // The new entry replaces the old one and isn't merged with it: after min 2, sending the search
    // "a" alone leaves only the search. An entry with nothing set removes the condition.
    onFieldFilterChange: (next: CustomFieldFilter) =>
      onFilterChanged(withCustomField(filter, next)),
  };
  return (
    <>
      <MinMaxFilter {...props} />
      {type === "STRING" && <TextFilter {...props} label={customLabel} />}
    </>
  );
};
