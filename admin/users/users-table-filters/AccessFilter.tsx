/*
 * Filters people by the state of their access, with one checkbox line for each state. The ticks
 * are read from the filter's included states, and each change hands a whole new filter to the
 * parent.
 */
import { useTranslation } from "react-i18next";
import { toggleId } from "../../../ui/tables/selection";
import { withMembership, type MemberState } from "../users-list/usersFilter";
import type { FilterProps } from "./columnFilters";
import { FilterOptionLine } from "./FilterOptionLine";

/**
 * Each state with the key of its label, in the order shown; satisfies checks the states against
 * MemberState.
 */
const options = [
  ["ADMIN", "admin"],
  ["CREATED", "toInvite"],
  ["INVITED", "invited"],
  ["USER", "user"],
  ["DEACTIVATED", "deactivated"],
] as const satisfies [MemberState, string][];

export const AccessFilter = ({ filter, onFilterChanged }: FilterProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersTable.access" });
  const chosen = filter.companyMembership?.state?.include ?? [];
  return options.map(([state, name]) => (
    <FilterOptionLine
      key={state}
      label={t(name)}
      checked={chosen.includes(state)}
      onChange={() => {
        const include = toggleId(chosen, state) as MemberState[];
        // The state is replaced whole, so an earlier exclude goes with it. Otherwise ticking
        // DEACTIVATED would both include and exclude it. The other membership conditions stay.
        onFilterChanged(withMembership(filter, { state: { include } }));
      }}
    />
  ));
};
