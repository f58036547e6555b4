import { Toggle } from "@base-ui/react/toggle";
import { ToggleGroup as Group } from "@base-ui/react/toggle-group";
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
  /** Fills the width with cells of the same size, whose texts may take two lines. */
  fluid?: boolean;
  disabled?: boolean;
  className?: string;
  id?: string;
  "aria-label"?: string;
}

const sizes = { small: "min-h-8 px-3", medium: "min-h-10 px-4" };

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
  const [given, setGiven] = useState(value);
  if (given !== value) {
    setGiven(value);
    setChosen(value);
  }

  const choose = ([next = ""]: string[]) => {
    if (!next && !clearable) return;
    setChosen(next);
    onChange?.(next);
  };

  return (
    <Group
      value={chosen ? [chosen] : []}
      onValueChange={choose}
      disabled={disabled}
      className={cn(
        "max-w-full gap-1 bg-neutral-lighter p-1",
        fluid
          ? "grid w-full auto-cols-fr grid-flow-col rounded-xl"
          : "inline-flex overflow-x-auto rounded-full",
        className,
      )}
      {...props}
    >
      {options.map((option) => (
        <Toggle
          key={option.value}
          value={option.value}
          disabled={option.disabled}
          className={cn(
            "font-semibold text-neutral-dark transition",
            fluid
              ? "min-w-0 rounded-lg text-caption leading-tight sm:text-body"
              : "shrink-0 rounded-full text-body whitespace-nowrap",
            "hover:text-neutral-darkest data-disabled:opacity-45 data-pressed:bg-white data-pressed:text-neutral-darkest data-pressed:shadow-sm",
            "focus-visible:-outline-offset-2",
            sizes[size],
            fluid && "px-1.5 py-1",
          )}
        >
          {option.label}
        </Toggle>
      ))}
    </Group>
  );
};
