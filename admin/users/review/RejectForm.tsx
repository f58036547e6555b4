/*
 * Collects the reason for a rejection from a select, with a free comment for the reason `OTHER`.
 * The schema is built from the same reasons that the select offers. On a valid submit
 * `toRejection` converts the values, and the result goes to `onReject`.
 */
import { useWatch } from "react-hook-form";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { rejectSchema, toRejection, type Rejection } from "./rejectSchema";

export interface RejectFormProps<Type extends string> {
  /** Tells the fields of several such forms apart. */
  id: string;
  reasons: readonly { value: Type; label: string }[];
  /**
   * The form translates nothing itself; the caller words it to suit the kind of request.
   */
  texts: Record<
    "cancel" | "comment" | "label" | "note" | "placeholder" | "required" | "submit",
    string
  >;
  /** The form is busy until this settles. */
  onReject: (rejection: Rejection<Type>) => unknown;
  onCancel: () => void;
  /**
   * Reaches the submit button only; the cancel button is not given it.
   */
  loading?: boolean;
}

/** Why something that an employee has handed in is rejected. */
export const RejectForm = <Type extends string>({
  id,
  reasons,
  texts,
  onReject,
  onCancel,
  loading = false,
}: RejectFormProps<Type>) => {
  // The schema gets the bare values, without their labels, and the caller's message for a required
  // field, so errors are in the same language as the rest.
  const form = useSchemaForm({
    validationSchema: rejectSchema(
      reasons.map(({ value }) => value),
      texts.required,
    ),
  });
  // Watched, so that choosing a reason renders the form again and the comment field comes and goes
  // with it. `OTHER` is matched literally: a list of reasons without that value never shows the
  // field.
  const isOther = useWatch({ control: form.control }).type === "OTHER";
  // The return value of `onReject` is passed back to `Form`, so a promise from the caller can be
  // waited for; dropping it would cut that link.
  return (
    <Form
      id={id}
      form={form}
      onValid={(values) => onReject(toRejection(values))}
      className="flex flex-col gap-5"
    >
      <HeldFields className="contents">
        <FormField name="type" label={texts.label} required note={texts.note}>
          <NativeSelect options={reasons} placeholder={texts.placeholder} />
        </FormField>
        {isOther && (
          <FormField name="content">
            <TextArea placeholder={texts.comment} aria-label={texts.comment} />
          </FormField>
        )}
      </HeldFields>
      <div className="grid grid-cols-2 gap-3 sm:flex sm:justify-end">
        <CancelButton onClick={onCancel}>{texts.cancel}</CancelButton>
        <SubmitButton color="danger" loading={loading}>
          {texts.submit}
        </SubmitButton>
      </div>
    </Form>
  );
};
