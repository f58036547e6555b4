import { useFormState } from "react-hook-form";
import { Button, type ButtonProps } from "../controls/Button";

/** Gives up the form around it, as long as it isn't being sent. */
export const CancelButton = (props: Omit<ButtonProps, "type" | "variant" | "color">) => {
  const { isSubmitting } = useFormState();
  return <Button variant="stroke" color="neutral" disabled={isSubmitting} {...props} />;
};
