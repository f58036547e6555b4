/*
 * Lets an editor open a ticket to all children or only to those of some age. The mode selector
 * switches between the two, and the age field appears in FILTER mode only. The value belongs to
 * the parent: each change sends up a whole new value.
 */
import { useTranslation } from "react-i18next";
import type { CohortMode, NumberRange } from "../../targeting/audience/cohortUserValue";
import { CohortModeSelector } from "../../targeting/editor/CohortModeSelector";
import type { GatheringSessionPriceTargets } from "../session-form/gatheringSessionFormValues";
import { AgeCriterion } from "./AgeCriterion";

/**
 * The value without its unset case: the parent draws this selector only once children are ticked.
 */
type ChildrenValue = NonNullable<GatheringSessionPriceTargets["CHILDREN"]>;

interface ChildrenCohortSelectorProps {
  value: ChildrenValue;
  /**
   * A change of mode passes the present filters along, so whoever stores the value decides whether
   * they outlive a switch to ALL. A change of age replaces the filters as a whole.
   */
  onChange: (value: ChildrenValue) => void;
  /**
   * Its age range is handed to the age field as that field's options.
   */
  options?: { age: NumberRange } | undefined;
  disabled?: boolean | undefined;
}

/**
 * Shared with the selector for employees, so both offer the same two modes.
 */
export const ticketModes: readonly CohortMode[] = ["ALL", "FILTER"];

/** Which children may have a ticket: all, or those of some age. */
export const ChildrenCohortSelector = ({
  value,
  onChange,
  options,
  disabled = false,
}: ChildrenCohortSelectorProps) => {
  const { t } = useTranslation("gathering");
  return (
    <div
      role="group"
      aria-label={t("components.formInputSessionTargets.values.children.label")}
      className="@container flex w-full min-w-0 flex-col gap-3 rounded-xl border border-neutral-lighter bg-white p-2 sm:p-3"
    >
      <CohortModeSelector
        activeMode={value.mode}
        onModeChange={(mode) => onChange({ ...value, mode })}
        modes={ticketModes}
        disabled={disabled}
      />
      {value.mode === "FILTER" && (
        <AgeCriterion
          value={value.filters?.age}
          onChange={(age) => onChange({ ...value, filters: { age } })}
          options={options?.age}
        />
      )}
    </div>
  );
};
