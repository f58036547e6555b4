import { use, useLayoutEffect, useRef, type ComponentProps } from "react";
import { SubmittingContext } from "./SubmittingContext";

/**
 * Fields that can't be changed while their form is being sent: the answer leads on, and would take
 * with it what was typed by then.
 */
export const HeldFields = (props: ComponentProps<"div">) => {
  const isHeld = use(SubmittingContext);
  const fields = useRef<HTMLDivElement>(null);
  const focused = useRef<Element>(null);
  useLayoutEffect(() => {
    if (isHeld) {
      focused.current = document.activeElement;
      return;
    }
    const active = document.activeElement;
    const isHere =
      active === document.body || active?.closest("form") === fields.current?.closest("form");
    // Whoever went on elsewhere meanwhile, in a dialog over the form perhaps, stays there.
    if (!focused.current || !isHere) return;
    // Held fields take no focus: not the one that the server refused, nor the one where Enter was pressed.
    const refused = fields.current?.querySelector('[aria-invalid="true"]');
    const next = refused ?? (active === document.body && focused.current);
    if (next instanceof HTMLElement) next.focus();
  }, [isHeld]);
  return <div ref={fields} inert={isHeld} {...props} />;
};
