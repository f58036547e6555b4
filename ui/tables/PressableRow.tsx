import type { ComponentProps, KeyboardEvent } from "react";
import { cn } from "../cn";
import { coverOnLeave } from "../coverOnLeave";
import { isOnControl } from "./isOnControl";

interface PressableRowProps extends Omit<ComponentProps<"tr">, "onClick"> {
  onPress: (() => void) | undefined;
}

/** A row that answers a click anywhere on it, and Enter once it has the focus. */
export const PressableRow = ({ onPress, className, ...props }: PressableRowProps) => {
  const handleKey = (event: KeyboardEvent<HTMLTableRowElement>) => {
    if (event.key === "Enter" && event.target === event.currentTarget) onPress?.();
  };
  return (
    <tr
      ref={coverOnLeave}
      className={cn("table__row", onPress && "table__row--pressable", className)}
      {...(onPress && {
        tabIndex: 0,
        onClick: (event) => {
          if (!isOnControl(event.currentTarget, event.target)) onPress();
        },
        onKeyDown: handleKey,
      })}
      {...props}
    />
  );
};
