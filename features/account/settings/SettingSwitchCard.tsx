/*
 * Joins a label and a toggle on one card. The label's ::after covers the card, and the shared id
 * passes a press on to the toggle. The checked state belongs to the parent.
 */
import { useId, type ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";

interface SettingSwitchCardProps {
  /** What is switched. */
  children: ReactNode;
  icon?: KitIconName;
  checked: boolean;
  /**
   * Gets the opposite of the current checked, whatever the toggle itself reports: with checked
   * true it is called with false.
   */
  onChange: (checked: boolean) => void;
}

/** A setting that a press anywhere on its card switches. */
export const SettingSwitchCard = ({
  children,
  icon,
  checked,
  onChange,
}: SettingSwitchCardProps) => {
  const id = useId();
  return (
    <Card className="relative flex items-center gap-3 transition-colors hover:border-neutral-light md:p-4">
      {icon && <KitIcon name={icon} size={16} className="shrink-0" />}
      <label htmlFor={id} className="min-w-0 grow cursor-pointer after:absolute after:inset-0">
        {children}
      </label>
      <Toggle id={id} checked={checked} onChange={() => onChange(!checked)} />
    </Card>
  );
};
