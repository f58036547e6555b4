import type { FieldValues } from "react-hook-form";
import { env, isOn } from "../../core/settings/env";
import { Form } from "../../ui/forms/Form";
import { FormWithCaptcha, type FormWithCaptchaProps } from "./FormWithCaptcha";

/** A form that strangers may send, with a captcha where the deployment asks for one. */
export const ProtectedForm = <Values extends FieldValues>(props: FormWithCaptchaProps<Values>) =>
  isOn(env.APP_AUTHENTICATION_CAPTCHA_ENABLED) ? (
    <FormWithCaptcha {...props} />
  ) : (
    <Form {...props} />
  );
