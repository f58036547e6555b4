import { use, useLayoutEffect, useRef, type ComponentProps } from "react";
import { SubmittingContext } from "./SubmittingContext";

/**
 * Fields that can't be changed while their form is being sent: the answer leads on, and would take
 * with it what was typed by then.
 */
export const HeldFields = (props: ComponentProps<"div">) => {
  const isHeld = use(SubmittingContext);
  const focused = useRef<Element>(null);
  useLayoutEffect(() => {
    if (isHeld) focused.current = document.activeElement;
    // The browser took the focus away from the field where Enter was pressed.
    else if (document.activeElement === document.body && focused.current instanceof HTMLElement)
      focused.current.focus();
  }, [isHeld]);
  return <div inert={isHeld} {...props} />;
};
