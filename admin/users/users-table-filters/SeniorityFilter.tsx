/*
 * Filters people by how long they have been in the company, by ticking a preset number of months,
 * typing another one, or asking for those without a seniority. The ticks are derived from the
 * filter on each render; only the text of the custom field is local. Whatever is chosen goes
 * through change to onFilterChanged.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { withMembership, type UsersFilter } from "../users-list/usersFilter";
import type { FilterProps } from "./columnFilters";
import { readBound } from "./customFieldBounds";
import { FilterOptionLine } from "./FilterOptionLine";
import { FilterInputRow } from "./FilterInputRow";

/** A seniority in months is asked for in days. */
const seniorityDaysPerMonth = 30;
const months = [1, 3, 6, 9, 12];

type Seniority = NonNullable<NonNullable<UsersFilter["companyMembership"]>["seniority"]>;

export const SeniorityFilter = ({ filter, onFilterChanged }: FilterProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersTableSortFilterPopover" });
  const [typed, setTyped] = useState("");
  const { gte, nulls } = filter.companyMembership?.seniority ?? {};
  const change = (seniority: Seniority) => onFilterChanged(withMembership(filter, { seniority }));
  // Three months become a gte of 90 days, and people without a seniority are left out.
  const atLeast = (count: number): Seniority => ({
    gte: count * seniorityDaysPerMonth,
    nulls: "EXCLUDED",
  });

  return (
    <>
      {months.map((count) => {
        // Derived from the days, so typing 3 in the custom field ticks the preset of three months
        // as well.
        const checked = gte === count * seniorityDaysPerMonth;
        return (
          <FilterOptionLine
            key={count}
            label={`${count} ${t("filterArrivalDate.minimumMonth", { count })}`}
            checked={checked}
            onChange={() => {
              // A preset takes over from a typed number, so the field is emptied.
              setTyped("");
              // Pressing the ticked line again drops the lower bound and lets in those without a
              // seniority.
              change(checked ? { nulls: "INCLUDED" } : atLeast(count));
            }}
          />
        );
      })}
      <FilterOptionLine
        type="GREY"
        label={t("filtering.filterUndefined")}
        checked={!gte && nulls === "ONLY"}
        onChange={(checked) => change({ nulls: checked ? "ONLY" : "INCLUDED" })}
      />
      <Text type="caption" semibold className="border-b border-neutral-lighter px-2 pt-3 pb-2">
        {t("customized")}
      </Text>
      <FilterInputRow
        label={t("filterArrivalDate.customInputPlaceholder")}
        number="months"
        value={typed}
        onChange={setTyped}
        onSubmit={() => {
          // Empty, unreadable or negative input leaves the filter as it is.
          const count = readBound(typed, "months");
          if (count !== undefined && count >= 0) change(atLeast(count));
        }}
      />
    </>
  );
};
