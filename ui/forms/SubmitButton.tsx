import { use } from "react";
import { Button, type ButtonProps } from "../controls/Button";
import { SubmittingContext } from "./SubmittingContext";

/** Sends the form around it, and is busy until the answer has been dealt with. */
export const SubmitButton = ({ loading = false, ...props }: Omit<ButtonProps, "type">) => {
  const isSubmitting = use(SubmittingContext);
  return <Button type="submit" loading={loading || isSubmitting} {...props} />;
};
