/*
 * Renders the button that opens and closes an accordion item, with an arrow that is turned by half
 * while the item is closed.
 */
import { Accordion } from "@base-ui/react/accordion";
import type { ReactNode, Ref } from "react";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

interface AccordionTriggerProps {
  children?: ReactNode;
  className?: string;
  /** Of the element that holds the children. */
  subClassName?: string;
  ref?: Ref<HTMLButtonElement> | undefined;
}

/**
 * The button is marked as "group" and carries data-state, and the icon's class reads that state
 * from it: without either, the arrow would not turn. Written after the spread props, data-state
 * wins over one among them.
 */
export const AccordionTrigger = ({
  children,
  className,
  subClassName,
  ref,
}: AccordionTriggerProps) => (
  <Accordion.Trigger
    ref={ref}
    className={cn("group flex min-h-6 items-center gap-2 text-left text-base font-bold", className)}
    render={(props, { open }) => (
      <button type="button" {...props} data-state={open ? "open" : "closed"} />
    )}
  >
    {children && <span className={subClassName}>{children}</span>}
    <KitIcon
      name="ChevronUpOutline"
      className="shrink-0 transition-transform group-data-[state=closed]:rotate-180"
    />
  </Accordion.Trigger>
);
