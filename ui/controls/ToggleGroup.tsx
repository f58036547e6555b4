/*
 * Draws a row of buttons of which at most one value is chosen, and an empty string stands for no
 * choice. The group keeps its own copy of the choice, so a press shows at once, even if the parent
 * never passes the value back. When the value prop changes, it replaces that copy during
 * rendering.
 */
import { useState, type ReactNode } from "react";
import { cn } from "../cn";

interface ToggleOption {
  value: string;
  label: ReactNode;
  disabled?: boolean;
}

interface ToggleGroupProps {
  options: readonly ToggleOption[];
  value?: string;
  /** Called with the chosen value; with "" when a clearable choice is taken back. */
  onChange?: (value: string) => void;
  size?: "small" | "medium";
  clearable?: boolean;
  /** Fills the width with cells of one size, if their words allow; their texts may take two lines. */
  fluid?: boolean;
  disabled?: boolean;
  className?: string;
  id?: string;
  "aria-label"?: string;
}

const sizes = { small: "min-h-8 px-3", medium: "min-h-10 px-4" };

/** A few choices side by side: plain buttons, so that screens stay light. */
export const ToggleGroup = ({
  options,
  value = "",
  onChange,
  size = "small",
  clearable = false,
  fluid = false,
  disabled = false,
  className,
  ...props
}: ToggleGroupProps) => {
  const [chosen, setChosen] = useState(value);
  // The value prop as last seen. It tells a new value from the parent apart from a press, which
  // changes only the chosen one.
  const [given, setGiven] = useState(value);
  // Setting state while rendering makes React draw again at once, before the old choice reaches
  // the screen. The check ends the loop, as given equals value the next time. Example: "list" is
  // given and "map" is pressed, so chosen is "map"; if the parent then passes "map", both become
  // "map" and nothing visible changes. If it keeps passing "list", the press stands.
  if (given !== value) {
    setGiven(value);
    setChosen(value);
  }

  // Pressing the chosen option either does nothing, without a call to onChange, or clears the
  // choice with "". Any other option replaces the choice.
  const choose = (pressed: string) => {
    if (pressed === chosen && !clearable) return;
    const next = pressed === chosen ? "" : pressed;
    setChosen(next);
    onChange?.(next);
  };

  return (
    <div
      role="group"
      className={cn(
        "max-w-full gap-1 bg-neutral-lighter p-1",
        fluid
          ? "grid w-full auto-cols-[minmax(min-content,1fr)] grid-flow-col rounded-xl"
          : "inline-flex overflow-x-auto rounded-full",
        className,
      )}
      {...props}
    >
      {options.map((option) => (
        <button
          key={option.value}
          type="button"
          aria-pressed={option.value === chosen}
          disabled={disabled || option.disabled}
          onClick={() => choose(option.value)}
          className={cn(
            "font-semibold text-neutral-dark transition",
            fluid
              ? "min-w-0 rounded-lg text-caption leading-tight sm:text-body"
              : "shrink-0 rounded-full text-body whitespace-nowrap",
            "hover:text-neutral-darkest disabled:opacity-45 aria-pressed:bg-white aria-pressed:text-neutral-darkest aria-pressed:shadow-sm",
            "focus-visible:-outline-offset-2",
            sizes[size],
            fluid && "px-1.5 py-1",
          )}
        >
          {option.label}
        </button>
      ))}
    </div>
  );
};
