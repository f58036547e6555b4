import type { ComponentProps, MouseEvent } from "react";
import { cn } from "../cn";
import { coverOnLeave } from "../coverOnLeave";
import { isOnControl } from "./isOnControl";

interface PressableRowProps extends Omit<ComponentProps<"tr">, "onClick"> {
  onPress: ((event: MouseEvent) => void) | undefined;
}

/** A row that answers a click anywhere on it; the keyboard has a control in one of its cells. */
export const PressableRow = ({ onPress, className, ...props }: PressableRowProps) => (
  <tr
    ref={coverOnLeave}
    className={cn("table__row", onPress && "table__row--pressable", className)}
    onClick={
      onPress &&
      ((event) => {
        if (!isOnControl(event.currentTarget, event.target)) onPress(event);
      })
    }
    {...props}
  />
);
