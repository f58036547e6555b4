import { use, type ComponentProps } from "react";
import { SubmittingContext } from "./SubmittingContext";

/**
 * Fields that can't be changed while their form is being sent: the answer leads on, and would take
 * with it what was typed by then.
 */
export const HeldFields = (props: ComponentProps<"div">) => (
  <div inert={use(SubmittingContext)} {...props} />
);
