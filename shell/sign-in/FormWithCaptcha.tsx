import { useEffect, useRef, type ComponentProps } from "react";
import { useFormState, type FieldValues, type Path } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { fieldErrorLines } from "../../ui/forms/fieldErrorLines";
import { Form } from "../../ui/forms/Form";
import type { SchemaForm } from "../../ui/forms/useSchemaForm";
import { Text } from "../../ui/text/Text";
import { startCaptcha } from "./captcha";

export interface FormWithCaptchaProps<Values extends FieldValues> extends Pick<
  ComponentProps<"form">,
  "className" | "children"
> {
  form: SchemaForm<Values>;
  onValid: (values: Values & { captchaToken?: string }) => unknown;
}

/** A form that solves a captcha before it hands over what was typed. */
export const FormWithCaptcha = <Values extends FieldValues>({
  form,
  onValid,
  children,
  ...props
}: FormWithCaptchaProps<Values>) => {
  const { t } = useTranslation("auth");
  const { track } = useTracking();
  const captcha = useRef<ReturnType<typeof startCaptcha>>(undefined);
  // The token is no field of the caller's form, yet an error on it stops nothing else.
  const field = "captchaToken" as Path<Values>;
  const { errors } = useFormState({ control: form.control, name: field });
  const [error] = fieldErrorLines(errors, field);

  useEffect(() => {
    const started = startCaptcha();
    captcha.current = started;
    return started.stop;
  }, []);

  const solve = async (values: Values) => {
    const captchaToken = await captcha.current?.solve();
    if (!captchaToken) {
      form.setError(field, { message: t("components.FormWithCaptcha.errors.captchaTokenFailed") });
      track("u_captcha_error_token_required");
      return;
    }
    track("u_captcha_success");
    await onValid({ ...values, captchaToken });
  };

  return (
    <Form form={form} onValid={solve} {...props}>
      {children}
      {error && (
        <Text type="caption" role="alert" className="text-error">
          {error.message}
        </Text>
      )}
    </Form>
  );
};
