import { useNavigate } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { showApiError } from "../../core/errors/showApiError";
import { RestError, restRequest } from "../../core/rest/rest";
import { useMountEffect } from "../../core/timing/useMountEffect";
import { Form } from "../../ui/forms/Form";
import { FormField } from "../../ui/forms/FormField";
import { OneTimeCodeField } from "../../ui/forms/inputs/OneTimeCodeField";
import { SubmitButton } from "../../ui/forms/SubmitButton";
import { useSchemaForm } from "../../ui/forms/useSchemaForm";
import { PageTitle } from "../../ui/text/PageTitle";
import { Text } from "../../ui/text/Text";
import { useEnterApplication } from "../../frame/session/useEnterApplication";
import { mailedCode } from "./mailedCode";
import { NewCodeControl } from "./NewCodeControl";

interface IpTokenPageFormProps {
  email: string;
  password: string;
}

export const IpTokenPageForm = ({ email, password }: IpTokenPageFormProps) => {
  const { t } = useTranslation("auth");
  const navigate = useNavigate();
  const enterApplication = useEnterApplication();
  const text = (key: string) => t(`components.IpTokenPageForm.${key}`);
  const form = useSchemaForm({
    validationSchema: z.object({
      code: mailedCode(text("form.fields.securityCode.errors.required_error")),
    }),
    defaultValues: { code: "" },
  });
  useMountEffect(() => form.setFocus("code"));

  // The code typed before no longer works.
  const awaitNewCode = () => {
    form.resetField("code");
    form.setFocus("code");
  };

  const enter = async () => {
    await enterApplication();
    await navigate({ to: "/", replace: true });
  };

  const validate = async ({ code }: { code: string }) => {
    try {
      await restRequest("/v1/authentication/verify-otp", {
        method: "POST",
        json: { email, otp: code, type: "email" },
      });
      await enter();
    } catch (error) {
      if (error instanceof RestError && error.body.message === "auth/ip-invalid-token")
        form.setError(
          "code",
          { message: text("form.api.errors.invalid_error") },
          { shouldFocus: true },
        );
      else showApiError(error);
    }
  };

  return (
    <div>
      <title>{`${t("auth.ipTokenPage.title")} · Plenvo`}</title>
      <PageTitle title={t("auth.ipTokenPage.title")} />
      <Text className="mt-4 text-neutral-dark">{text("content")}</Text>
      <Text className="mt-2 text-neutral-dark">{text("subContent")}</Text>
      <Form form={form} onValid={validate} className="mt-8 flex flex-col gap-3">
        <FormField name="code" label={text("form.fields.securityCode.label")}>
          <OneTimeCodeField />
        </FormField>
        <NewCodeControl
          email={email}
          password={password}
          onSent={awaitNewCode}
          onSignedIn={enter}
        />
        <SubmitButton fluid className="mt-3">
          {text("form.submit")}
        </SubmitButton>
      </Form>
    </div>
  );
};
