/*
 * Draws one line of a settings list: a label, a word for the current state and a toggle. It holds
 * no state of its own: the value comes from the parent, and a click only calls back.
 */
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { Text } from "../../../ui/text/Text";

interface UserCustomFieldToggleLineProps {
  value: boolean;
  /**
   * Gets no new value; the caller works out the next state from what it holds.
   */
  onChange: () => void;
  label: string;
  /** Whether it shows a column, or switches the field itself on. */
  type?: "DISPLAY" | "ENABLED";
  disabled?: boolean;
}

/**
 * Translation keys under the prefix used below, picked by kind and then by value: ENABLED with
 * false gives "disabled".
 */
const states = {
  DISPLAY: { on: "displayed", off: "hidden" },
  ENABLED: { on: "enabled", off: "disabled" },
} as const;

export const UserCustomFieldToggleLine = ({
  value,
  onChange,
  label,
  type = "DISPLAY",
  disabled = false,
}: UserCustomFieldToggleLineProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.userCustomFieldToggleLine" });
  // Ties the label to its toggle, so that a click on the text switches it too; unique for each
  // line, as many stand on one page.
  const id = useId();
  return (
    <li className="flex min-h-14 items-center gap-3 border-b border-neutral-lighter py-2">
      <label htmlFor={id} className="min-w-0 flex-1 text-body font-semibold wrap-anywhere">
        {label}
      </label>
      <Text
        type="caption"
        as="span"
        className={cn(value ? "text-primary-dark" : "text-neutral-medium")}
      >
        {t(states[type][value ? "on" : "off"])}
      </Text>
      <Toggle id={id} size="small" checked={value} disabled={disabled} onChange={onChange} />
    </li>
  );
};
