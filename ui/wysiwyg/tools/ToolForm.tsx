/*
 * Shows a small form in a dialog and hands its values to the caller once they pass the schema.
 * Cancelling closes the dialog through onOpenChange, but a valid submit doesn't: the caller's
 * onValid has to close it, which lets it stay open when the values can't be applied. The form is
 * created inside the dialog's content, so its state lasts as long as that content is mounted.
 */
import type { ReactNode } from "react";
import { useFormState, type DefaultValues, type FieldValues } from "react-hook-form";
import type { ZodMiniType } from "zod/mini";
import { CancelButton } from "../../forms/CancelButton";
import { Form } from "../../forms/Form";
import { SubmitButton } from "../../forms/SubmitButton";
import { useSchemaForm } from "../../forms/useSchemaForm";
import { Dialog } from "../../overlays/Dialog";

interface ToolFieldsProps<Values extends FieldValues> {
  validationSchema: ZodMiniType<Values, Values>;
  defaultValues: DefaultValues<Values>;
  cancel: string;
  confirm: string;
  onCancel: () => void;
  onValid: (values: Values) => void;
  /** The field. */
  children: ReactNode;
}

/**
 * A component of its own because useFormState, given no control, finds the form through context
 * and so must run below Form.
 */
const ConfirmButton = ({ children }: { children: string }) => {
  const { isValid } = useFormState();
  return <SubmitButton disabled={!isValid}>{children}</SubmitButton>;
};

const ToolFields = <Values extends FieldValues>({
  validationSchema,
  defaultValues,
  cancel,
  confirm,
  onCancel,
  onValid,
  children,
}: ToolFieldsProps<Values>) => {
  const form = useSchemaForm({ validationSchema, defaultValues });
  return (
    <Form form={form} onValid={onValid} className="flex flex-col gap-6">
      {children}
      <div className="flex justify-end gap-3">
        <CancelButton onClick={onCancel}>{cancel}</CancelButton>
        <ConfirmButton>{confirm}</ConfirmButton>
      </div>
    </Form>
  );
};

/**
 * The caller can't pass onCancel, since ToolForm derives it from onOpenChange.
 */
interface ToolFormProps<Values extends FieldValues> extends Omit<
  ToolFieldsProps<Values>,
  "onCancel"
> {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  title: string;
}

/** The dialog of a tool that asks for an address. */
export const ToolForm = <Values extends FieldValues>({
  opened,
  onOpenChange,
  title,
  ...fields
}: ToolFormProps<Values>) => (
  <Dialog opened={opened} onOpenChange={onOpenChange} title={title}>
    <ToolFields onCancel={() => onOpenChange(false)} {...fields} />
  </Dialog>
);
