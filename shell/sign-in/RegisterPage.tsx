import { useNavigate } from "@tanstack/react-router";
import { useRef } from "react";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { isNetworkFailure } from "../../core/errors/graphqlErrors";
import { matchApiError } from "../../core/errors/matchApiError";
import { restRequest } from "../../core/rest/rest";
import { Form } from "../../ui/forms/Form";
import { fieldErrorLines } from "../../ui/forms/fieldErrorLines";
import { FormField } from "../../ui/forms/FormField";
import { TextField } from "../../ui/forms/TextField";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { PageSubTitle } from "../../ui/text/PageSubTitle";
import { PageTitle } from "../../ui/text/PageTitle";
import { Text } from "../../ui/text/Text";
import { Translation } from "../../ui/text/Translation";
import { useEnterApplication } from "../../frame/session/useEnterApplication";
import { UserPreferenceShowstopper } from "../show-stoppers/UserPreferenceShowstopper";
import { NewPasswordField } from "./NewPasswordField";
import { RegisterButtons } from "./RegisterButtons";
import { registerFormSchema, type RegisterValues } from "./registerFormSchema";
import { usePasswordSignIn } from "./usePasswordSignIn";

interface RegisterPageProps {
  email?: string | undefined;
  token?: string | undefined;
}

export const RegisterPage = ({ email = "", token }: RegisterPageProps) => {
  const { t } = useTranslation("auth");
  const { track } = useTracking();
  const navigate = useNavigate();
  const enterApplication = useEnterApplication();
  const form = useSchemaForm({
    validationSchema: registerFormSchema(t),
    defaultValues: {
      email,
      password: "",
      contactEmail: "",
      terms: false,
      globalNewsletter: false,
      partnerNewsletter: false,
    },
  });
  // The address comes from the link: what is wrong with it has no field of its own.
  const { errors } = useFormState({ control: form.control, name: "email" });
  const [emailError] = fieldErrorLines(errors, "email");

  const signIn = usePasswordSignIn(form.setError, undefined);
  const isAnswerLost = useRef(false);

  const register = async (values: RegisterValues) => {
    try {
      await restRequest("/v1/authentication/register", {
        method: "POST",
        json: {
          email,
          password: values.password,
          plenvoNewsletterAccepted: values.globalNewsletter ?? false,
          companyNewsletterAccepted: true,
          partnerNewsletterAccepted: values.partnerNewsletter ?? false,
          termsAccepted: values.terms,
          token,
          ...(values.contactEmail && { contactEmail: values.contactEmail }),
        },
      });
      await enterApplication();
    } catch (error) {
      const show = (name: string) => () =>
        form.setError(
          "password",
          { message: t(`auth.registerPage.form.api.errors.${name}`) },
          { shouldFocus: true },
        );
      isAnswerLost.current ||= isNetworkFailure(error);
      return matchApiError(error, {
        // The try whose answer was lost may have worked: then the account is there.
        "auth/invalid-registration": isAnswerLost.current
          ? () => signIn({ email, password: values.password })
          : show("userNotFound"),
        default: show("default"),
      });
    }
    track("u_my-account_register_success");
    await navigate({ to: "/home", replace: true });
  };

  return (
    <div>
      <title>{`${t("auth.registerPage.title")} · Plenvo`}</title>
      <PageTitle title={t("auth.registerPage.title")} />
      <PageSubTitle
        subTitle={<Translation i18nKey="auth:auth.registerPage.subTitle" values={{ email }} />}
      />
      {emailError && (
        <Text type="caption" role="alert" className="mt-1 text-error">
          {emailError.message}
        </Text>
      )}
      <Form form={form} onValid={register} className="mt-8 flex flex-col gap-6">
        {/* Tells password managers whose password this is. */}
        <input type="email" autoComplete="username" value={email} readOnly hidden />
        <NewPasswordField page="registerPage" />
        <FormField
          name="contactEmail"
          label={t("auth.registerPage.form.fields.contactEmail.label")}
          note={<Translation i18nKey="auth:auth.registerPage.form.fields.contactEmail.note" />}
        >
          <TextField type="email" autoComplete="email" />
        </FormField>
        <UserPreferenceShowstopper
          shouldShowCGU
          shouldShowGlobalNewsletter
          shouldShowPartnerNewsletter
          hideCguLabel
        >
          <RegisterButtons />
        </UserPreferenceShowstopper>
      </Form>
    </div>
  );
};
