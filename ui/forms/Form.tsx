import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type BaseSyntheticEvent,
  type ComponentProps,
  type Ref,
} from "react";
import { FormProvider, useFormState, type FieldErrors, type FieldValues } from "react-hook-form";
import { showApiError } from "../../core/errors/showApiError";
import { useAttempt } from "../../core/notices/useAttempt";
import { useSending, useUnsavedIn } from "../../core/session/unsaved";
import { FormIdContext } from "./FormIdContext";
import { SchemaContext } from "./SchemaContext";
import { SubmittingContext } from "./SubmittingContext";
import { useChangedValues } from "./useChangedValues";
import type { SchemaForm } from "./useSchemaForm";

/** For forms whose buttons stand outside them. */
export interface FormHandle {
  /** As the form's own button does; settles once the values have been dealt with. */
  submit: () => Promise<void>;
}

interface FormProps<Input extends FieldValues, Context, Output> extends Pick<
  ComponentProps<"form">,
  "className" | "children"
> {
  /** Needed where another form of the page has fields of the same names. */
  id?: string;
  form: SchemaForm<Input, Context, Output>;
  /** The form is submitting, and takes no second submit, until this settles. */
  onValid?: (values: Output, changed: Partial<Output>, event?: BaseSyntheticEvent) => unknown;
  onInvalid?: (errors: FieldErrors<Input>, event?: BaseSyntheticEvent) => unknown;
  /** Takes what stands in the form, right or wrong, when it goes away. */
  onLeave?: ((values: Input) => void) | undefined;
  ref?: Ref<FormHandle> | undefined;
}

export const Form = <Input extends FieldValues, Context, Output>({
  form,
  onValid,
  onInvalid,
  onLeave,
  ref,
  children,
  ...props
}: FormProps<Input, Context, Output>) => {
  const { isDirty } = useFormState({ control: form.control });
  // What is held outside a dialog is still there when it opens again.
  useUnsavedIn(form.layer, isDirty);
  const changedOf = useChangedValues(form);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const submitting = useRef(false);
  const attempt = useAttempt();
  useSending(isSubmitting);

  const submit = async (event?: BaseSyntheticEvent) => {
    event?.preventDefault();
    // A form inside a dialog must not submit the form that opened the dialog.
    event?.stopPropagation();
    if (submitting.current) return;
    submitting.current = true;
    await attempt(async () => {
      try {
        await form.handleSubmit(
          (values) => {
            // Not while it is checked: what is wrong takes the focus.
            setIsSubmitting(true);
            return onValid?.(values, changedOf(values), event);
          },
          (errors) => onInvalid?.(errors, event),
        )(event);
      } catch (error) {
        showApiError(error);
      }
    });
    submitting.current = false;
    setIsSubmitting(false);
  };

  useImperativeHandle(ref, () => ({ submit: () => submit() }));
  const leave = useEffectEvent(() => onLeave?.(form.getValues()));
  useEffect(() => () => leave(), []);

  return (
    <FormProvider {...form}>
      <SchemaContext value={form.validationSchema}>
        <form noValidate onSubmit={(event) => void submit(event)} {...props}>
          <FormIdContext value={props.id}>
            <SubmittingContext value={isSubmitting}>{children}</SubmittingContext>
          </FormIdContext>
        </form>
      </SchemaContext>
    </FormProvider>
  );
};
