/*
 * Draws a bar with the number of active filters and a button that resets them. It holds no state:
 * the reset filter goes to onChange, and the bar leaves when the owner passes a filter that counts
 * 0.
 */
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import { countFilters, resetUsersFilter, type UsersFilter } from "./usersFilter";

interface AppliedFiltersProps {
  filter: UsersFilter;
  onChange: (filter: UsersFilter) => void;
}

/** Says that the list is not everybody, and how to see them. */
export const AppliedFilters = ({ filter, onChange }: AppliedFiltersProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersList" });
  const count = countFilters(filter);
  // Without filters the whole bar is left out, reset button included.
  if (!count) return null;
  return (
    <div className="flex flex-wrap items-center gap-x-3 rounded-lg bg-primary-lightest px-4 py-2">
      <Text as="span" role="status">
        {t("filterApplied", { count })}
      </Text>
      <button
        type="button"
        className="min-h-6 text-body font-semibold text-primary-dark hover:underline"
        onClick={() => onChange(resetUsersFilter(filter))}
      >
        {t("resetFilters")}
      </button>
    </div>
  );
};
