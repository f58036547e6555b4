/*
 * Wraps the Base UI accordion so that one component serves both a single open item, given as a
 * string, and several, given as a list. Root translates between these and the lists that the
 * library works with, and the parts hang on it as properties.
 */
import { Accordion as Base } from "@base-ui/react/accordion";
import type { ReactNode } from "react";
import { cn } from "../cn";
import { AccordionTrigger } from "./AccordionTrigger";
import "./accordion.css";

interface Choice<Value> {
  value?: Value;
  defaultValue?: Value;
  onValueChange?: (value: Value) => void;
}
type AccordionProps = { className?: string; children: ReactNode } & (
  | ({
      type: "single";
      /** The open item can be closed again. */ collapsible?: boolean;
    } & Choice<string>)
  | ({ type: "multiple" } & Choice<string[]>)
);

/**
 * An empty string becomes an empty list, meaning that nothing is open. Undefined stays undefined,
 * which leaves the state to the library.
 */
const toList = (value: string | string[] | undefined) =>
  typeof value === "string" ? [value].filter(Boolean) : value;

const Root = ({ className, children, ...props }: AccordionProps) => (
  <Base.Root
    className={className}
    multiple={props.type === "multiple"}
    value={toList(props.value)}
    defaultValue={toList(props.defaultValue)}
    onValueChange={(open: string[], event) => {
      // In single mode an empty list means that the open item was pressed. If collapsible, the
      // caller gets "", which toList turns back into an empty list; otherwise the change is
      // cancelled and the item stays open.
      if (props.type === "multiple") props.onValueChange?.(open);
      else if (open.length || props.collapsible) props.onValueChange?.(open[0] ?? "");
      else event.cancel();
    }}
  >
    {children}
  </Base.Root>
);

interface PartProps {
  className?: string;
  children?: ReactNode;
}

/**
 * The open state is written out as data-state, for styles to select on.
 */
const Item = ({ className, ...props }: PartProps & { value: string; disabled?: boolean }) => (
  <Base.Item
    className={cn(
      "flex w-full flex-col border-b-8 border-neutral-lighter py-4 first:pt-0 last:border-b-0 md:border-b",
      className,
    )}
    render={(item, { open }) => <div {...item} data-state={open ? "open" : "closed"} />}
    {...props}
  />
);

/** With `keepMounted` a form inside keeps what was typed while it is folded away. */
const Content = ({ className, keepMounted, children }: PartProps & { keepMounted?: boolean }) => (
  <Base.Panel keepMounted={keepMounted} className={cn("AccordionContent", className)}>
    <div>{children}</div>
  </Base.Panel>
);

/**
 * Lets callers write Accordion.Item and the like from one import.
 */
export const Accordion = Object.assign(Root, {
  Item,
  Header: Base.Header,
  Trigger: AccordionTrigger,
  Content,
});
