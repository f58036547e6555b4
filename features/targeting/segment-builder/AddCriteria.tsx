/*
 * Swaps a button for a select that is already open, and hands the chosen definition to the parent,
 * which keeps track of those in use. The state is closed at first and after a choice, open while
 * the select is shown, and cancelled when the menu was left without one.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Select } from "../../../ui/forms/inputs/select/Select";
import { takeFocus } from "../../../ui/takeFocus";
import type { UserSegmentCriteriaDefinitionFragment } from "../user-segment-record/UserSegmentRecord.generated";

interface AddCriteriaProps {
  definitions: readonly UserSegmentCriteriaDefinitionFragment[];
  /** The definitions that have a card already. */
  usedIds: readonly string[];
  onAdd: (definition: UserSegmentCriteriaDefinitionFragment) => void;
}

/** A button that gives way to the list of what can be added. */
export const AddCriteria = ({ definitions, usedIds, onAdd }: AddCriteriaProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentBuilder.ctas" });
  // Cancelled differs from closed only in the focus: the button takes it back after a dismissed
  // menu, but not on first show or after a choice, when the new card takes it.
  const [state, setState] = useState<"cancelled" | "closed" | "open">("closed");

  if (state !== "open")
    return (
      <Button
        ref={state === "cancelled" ? takeFocus : undefined}
        fluid
        variant="stroke"
        iconLeft="PlusCircleOutline"
        onClick={() => setState("open")}
      >
        {t("addCriteria")}
      </Button>
    );
  return (
    <Select
      menuIsOpen
      // A choice closes the menu too.
      onMenuClose={() => setState((now) => (now === "open" ? "cancelled" : now))}
      placeholder={t("addCriteria")}
      aria-label={t("addCriteria")}
      value={null}
      options={definitions.map(({ id, label }) => ({
        value: id,
        label,
        disabled: usedIds.includes(id),
      }))}
      onChange={(option) => {
        // Without an option no definition matches: nothing is added, and the picker closes all the
        // same.
        const chosen = definitions.find(({ id }) => id === option?.value);
        if (chosen) onAdd(chosen);
        // Set outright, so the order of the two handlers doesn't matter: after onMenuClose it
        // turns cancelled into closed, and before it the updater there finds closed and leaves it.
        setState("closed");
      }}
    />
  );
};
