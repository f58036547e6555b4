/*
 * Draws a choice as a button that stays pressed while it is the chosen one. It keeps no state: a
 * click hands the value to the parent, and the card looks chosen once the parent passes isActive
 * back as true.
 */
import { cn } from "../../../ui/cn";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface ImportRadioBlockProps<Value> {
  icon: KitIconName;
  title: string;
  description: string;
  /**
   * Its type is inferred from the caller's value, so onSelect receives the caller's own union and
   * not a bare string.
   */
  value: Value;
  /**
   * Called on a click on the active card too, so a second click does not clear the choice here.
   */
  onSelect: (value: Value) => void;
  /**
   * Drives aria-pressed as well as the look; the drawn tick box is hidden from screen readers,
   * which get the state from the button.
   */
  isActive: boolean;
}

/** One of several things to do, as a card. */
export const ImportRadioBlock = <Value extends string>({
  icon,
  title,
  description,
  value,
  onSelect,
  isActive,
}: ImportRadioBlockProps<Value>) => (
  <button
    type="button"
    aria-pressed={isActive}
    onClick={() => onSelect(value)}
    className={cn(
      "flex items-start gap-4 rounded-xl bg-white p-5 text-left ring-1 transition-shadow ring-inset",
      isActive
        ? "ring-2 ring-primary hover:ring-primary-dark"
        : "ring-neutral-light hover:ring-neutral-medium",
    )}
  >
    <KitIcon name={icon} size={24} className="shrink-0 text-primary-dark" />
    <span className="flex min-w-0 flex-1 flex-col gap-1">
      <Text as="span" className="font-semibold">
        {title}
      </Text>
      <Text as="span" type="caption" className="text-neutral-medium">
        {description}
      </Text>
    </span>
    <span
      aria-hidden
      className={cn(
        "grid size-5 shrink-0 place-items-center rounded-sm border-2 transition-colors",
        isActive ? "border-primary bg-primary text-on-primary" : "border-neutral-medium",
      )}
    >
      {isActive && <KitIcon name="Check12Outline" size={12} />}
    </span>
  </button>
);
