import { useFormState } from "react-hook-form";
import { Button, type ButtonProps } from "../controls/Button";

/** Sends the form around it, and is busy until the answer has been dealt with. */
export const SubmitButton = ({ loading = false, ...props }: Omit<ButtonProps, "type">) => {
  const { isSubmitting } = useFormState();
  return <Button type="submit" loading={loading || isSubmitting} {...props} />;
};
