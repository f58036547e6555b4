/*
 * Switches one criterion of the list's filter on and off and leaves the others as they are.
 * Whether it is on is read from the filter itself, so the button stays right when the filter is
 * reset elsewhere.
 */
import { useTranslation } from "react-i18next";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import type { UsersFilter } from "./usersFilter";

interface PendingBeneficiariesToggleProps {
  /** How many members have a beneficiary who waits for a decision. */
  count: number;
  filter: UsersFilter;
  onFilterChanged: (filter: UsersFilter) => void;
}

/** Leaves only those members in the list. */
export const PendingBeneficiariesToggle = ({
  count,
  filter,
  onFilterChanged,
}: PendingBeneficiariesToggleProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersList.beneficiariesFilter" });
  // Any beneficiaries criterion counts as switched on. Taking it off drops the key altogether, so
  // with a search for a contract also set, just the contract remains.
  const { beneficiaries, ...others } = filter;
  // With a count of 0 the label says that nobody waits; it serves as tooltip and accessible name.
  const label = count ? t("tooltipAny", { count }) : t("tooltipEmpty");
  const toggle = () =>
    onFilterChanged(
      beneficiaries
        ? others
        : { ...others, beneficiaries: { SOME: { status: { in: ["PENDING"] } } } },
    );
  return (
    <Tooltip label={label} placement="top">
      <button
        type="button"
        aria-label={label}
        aria-pressed={Boolean(beneficiaries)}
        // Once on it can always be taken back.
        disabled={!count && !beneficiaries}
        onClick={toggle}
        className={cn(
          "grid size-8 place-items-center rounded-full",
          count ? "text-warning hover:bg-warning-lighter" : "text-neutral-medium",
          beneficiaries && "bg-warning-lighter",
        )}
      >
        <KitIcon name="NotificationOutline" size={24} />
      </button>
    </Tooltip>
  );
};
