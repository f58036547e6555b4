/*
 * Edits who may use a ticket through three check cards, for employees, partners and children. One
 * object holds all three answers, and each card changes only its own key of it. Ticking employees
 * or children opens further settings below the card. Those settings are stored under the same key,
 * so unticking drops them and ticking again starts from the defaults.
 */
import { useTranslation } from "react-i18next";
import type { GroupControl } from "../../../ui/forms/binding";
import type { CohortMode } from "../../targeting/audience/cohortUserValue";
import { CohortUser } from "../../targeting/editor/CohortUser";
import type { GatheringSessionPriceTargets } from "../session-form/gatheringSessionFormValues";
import type { PriceTargetOptions } from "../session-form/priceTargetOptions";
import { ChildrenCohortSelector, ticketModes } from "./ChildrenCohortSelector";
import { PlacesPerUser } from "./PlacesPerUser";
import { TargetCheckCard } from "./TargetCheckCard";

/**
 * Value and handler may both be missing: without a value no card is ticked, and without a handler
 * changes go nowhere.
 */
interface FormInputSessionTargetsProps extends GroupControl<GatheringSessionPriceTargets> {
  /** Holds a ticket that has been sold to the people it was for. */
  options?: PriceTargetOptions | undefined;
  /**
   * Shown at the number of places per employee, so it is seen only while employees are ticked.
   */
  userMaxTicketCountErrorMessage?: string | undefined;
}

/** Criteria count only while people are chosen by them. */
const selectionOf = <Filters,>(mode: CohortMode, filters: Filters) => ({
  mode,
  ...(mode === "FILTER" && filters && { filters }),
});

/** Who may use a ticket: employees, their partners, their children. */
export const FormInputSessionTargets = ({
  value = {},
  onChange,
  options = {},
  userMaxTicketCountErrorMessage,
  ref,
  id,
  "aria-labelledby": labelledBy,
  "aria-describedby": describedBy,
}: FormInputSessionTargetsProps) => {
  // The same label names both the employees' card and the group of criteria within it, for those
  // who hear the page read out.
  const { t } = useTranslation("gathering", { keyPrefix: "components.formInputSessionTargets" });
  // Employees and children are objects whose presence means ticked, while partners are a plain yes
  // or no. Ticking employees stores one place each and no selection, which is shown as ALL until a
  // mode is picked.
  const { USER: user, CHILDREN: children, PARTNER: partner = false } = value;
  // Lays the changed key over the present value and leaves the others alone: unticking employees
  // on a value with PARTNER true gives USER undefined and PARTNER still true. The mode and filters
  // pass through selectionOf first, so an age range of 3 to 12 is gone once children are set to
  // ALL, and going back to FILTER starts without one.
  const change = (changes: GatheringSessionPriceTargets) => onChange?.({ ...value, ...changes });

  return (
    <div
      ref={ref}
      id={id}
      role="group"
      tabIndex={-1}
      aria-labelledby={labelledBy}
      aria-describedby={describedBy}
      className="flex w-full min-w-0 flex-col gap-3 outline-none"
    >
      <TargetCheckCard
        label={t("values.user.label")}
        checked={Boolean(user)}
        disabled={options.disableUserTarget}
        onCheckedChange={(checked) =>
          change({ USER: checked ? { userMaxTicketCount: 1 } : undefined })
        }
      >
        {user && (
          <>
            <CohortUser
              aria-label={t("values.user.label")}
              modes={ticketModes}
              storedIn="ticket"
              value={user.selection ?? { mode: "ALL" }}
              onChange={({ mode, filters }) =>
                change({ USER: { ...user, selection: selectionOf(mode, filters) } })
              }
              {...(options.user && { options: options.user })}
              disabled={options.disableUserCohort ?? false}
            />
            <PlacesPerUser
              value={user.userMaxTicketCount ?? 1}
              onChange={(userMaxTicketCount) => change({ USER: { ...user, userMaxTicketCount } })}
              errorMessage={userMaxTicketCountErrorMessage}
            />
          </>
        )}
      </TargetCheckCard>
      <TargetCheckCard
        label={t("values.partner.label")}
        checked={partner}
        disabled={options.disablePartnerTarget}
        onCheckedChange={() => change({ PARTNER: !partner })}
      />
      <TargetCheckCard
        label={t("values.children.label")}
        checked={Boolean(children)}
        disabled={options.disableChildrenTarget}
        onCheckedChange={(checked) => change({ CHILDREN: checked ? { mode: "ALL" } : undefined })}
      >
        {children && (
          <ChildrenCohortSelector
            value={children}
            onChange={({ mode, filters }) => change({ CHILDREN: selectionOf(mode, filters) })}
            options={options.children}
            disabled={options.disableChildrenCohort}
          />
        )}
      </TargetCheckCard>
    </div>
  );
};
// Set on the component itself, not on its props. The const assertion keeps the type at the literal
// true instead of boolean.
FormInputSessionTargets.bindsValue = true as const;
