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
  disabled?: boolean;
  className?: string;
  "aria-label"?: string;
}

const sizes = { small: "min-h-8 px-3", medium: "min-h-10 px-4" };

export const ToggleGroup = ({
  options,
  value = "",
  onChange,
  size = "small",
  clearable = false,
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
        "inline-flex max-w-full gap-1 overflow-x-auto rounded-full bg-neutral-lighter p-1",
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
            "shrink-0 rounded-full text-body font-semibold whitespace-nowrap text-neutral-dark transition",
            "hover:text-neutral-darkest data-disabled:opacity-45 data-pressed:bg-white data-pressed:text-neutral-darkest data-pressed:shadow-sm",
            "focus-visible:-outline-offset-2",
            sizes[size],
          )}
        >
          {option.label}
        </Toggle>
      ))}
    </Group>
  );
};
