import { lazy, Suspense } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { ButtonLink } from "../../ui/controls/ButtonLink";
import { FormField } from "../../ui/forms/FormField";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { TextField } from "../../ui/forms/TextField";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { loginFormSchema } from "./loginFormSchema";
import { ProtectedForm } from "./ProtectedForm";
import { useDrawnForm } from "./useDrawnForm";
import { usePasswordSignIn } from "./usePasswordSignIn";

const DemoAccounts = import.meta.env.DEV ? lazy(() => import("./DemoAccounts")) : undefined;

interface LoginFormProps {
  email?: string | undefined;
  /** Where to go after signing in, as the address says it. */
  redirect?: string | undefined;
}

export const LoginForm = ({ email = "", redirect }: LoginFormProps) => {
  const { t } = useTranslation("auth");
  const { track } = useTracking();
  const form = useSchemaForm({
    validationSchema: loginFormSchema(t),
    defaultValues: { email, password: "" },
  });
  const typedEmail = useWatch({ control: form.control, name: "email" });
  useDrawnForm(form.setValue);
  const signIn = usePasswordSignIn(form.setError, redirect);
  const text = (key: string) => t(`components.LoginForm.form.${key}`);

  const recoverPassword = {
    to: "/auth/forgotten-password",
    state: { email: typedEmail },
    variant: "ghost",
    onClick: () => track("u_my-account_login-recover-password_click"),
  } as const;

  return (
    <ProtectedForm form={form} onValid={signIn} className="flex flex-col gap-5">
      <FormField name="email" label={text("fields.email.label")}>
        <TextField
          type="email"
          autoComplete="username"
          placeholder={text("fields.email.placeholder")}
        />
      </FormField>
      <FormField name="password" label={text("fields.password.label")}>
        <TextField
          type="password"
          autoComplete="current-password"
          placeholder={text("fields.password.placeholder")}
        />
      </FormField>
      <div className="mt-1 flex flex-col gap-2 md:flex-row-reverse md:items-center md:justify-between">
        <SubmitButton className="w-full md:w-auto md:min-w-40">{text("submit")}</SubmitButton>
        <ButtonLink {...recoverPassword} className="-ml-4 max-md:hidden">
          {text("forgottenPassword")}
        </ButtonLink>
        <ButtonLink {...recoverPassword} color="neutral" fluid className="md:hidden">
          {text("forgotMyPassword")}
        </ButtonLink>
      </div>
      {DemoAccounts && (
        <Suspense>
          <DemoAccounts onPick={(account) => form.reset(account)} />
        </Suspense>
      )}
    </ProtectedForm>
  );
};
