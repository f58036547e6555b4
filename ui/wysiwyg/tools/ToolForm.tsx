import type { ReactNode } from "react";
import { useFormState, type FieldValues } from "react-hook-form";
import { Button } from "../../controls/Button";
import { Form } from "../../forms/Form";
import { SubmitButton } from "../../forms/SubmitButton";
import type { SchemaForm } from "../../forms/useSchemaForm";
import { Dialog } from "../../overlays/Dialog";

interface ToolFormProps<Values extends FieldValues> {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  title: string;
  cancel: string;
  confirm: string;
  form: SchemaForm<Values>;
  onValid: (values: Values) => void;
  /** The field. */
  children: ReactNode;
}

const ConfirmButton = ({ children }: { children: string }) => {
  const { isValid } = useFormState();
  return <SubmitButton disabled={!isValid}>{children}</SubmitButton>;
};

/** The dialog of a tool that asks for an address. */
export const ToolForm = <Values extends FieldValues>({
  opened,
  onOpenChange,
  title,
  cancel,
  confirm,
  form,
  onValid,
  children,
}: ToolFormProps<Values>) => (
  <Dialog opened={opened} onOpenChange={onOpenChange} title={title}>
    <Form form={form} onValid={onValid} className="flex flex-col gap-6">
      {children}
      <div className="flex justify-end gap-3">
        <Button variant="stroke" color="neutral" onClick={() => onOpenChange(false)}>
          {cancel}
        </Button>
        <ConfirmButton>{confirm}</ConfirmButton>
      </div>
    </Form>
  </Dialog>
);
