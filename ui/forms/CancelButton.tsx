import { use } from "react";
import { Button, type ButtonProps } from "../controls/Button";
import { SubmittingContext } from "./SubmittingContext";

/** Gives up the form around it, as long as it isn't being sent. */
export const CancelButton = (props: Omit<ButtonProps, "type" | "variant" | "color">) => (
  <Button variant="stroke" color="neutral" disabled={use(SubmittingContext)} {...props} />
);
