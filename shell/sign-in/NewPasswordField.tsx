import { useTranslation } from "react-i18next";
import { FormField } from "../../ui/forms/FormField";
import { TextField } from "../../ui/forms/TextField";
import { Translation } from "../../ui/text/Translation";

interface NewPasswordFieldProps {
  page: "registerPage" | "resetPasswordPage";
  className?: string;
}

/** The field `password` where people choose one, with what it must hold. */
export const NewPasswordField = ({ page, className }: NewPasswordFieldProps) => {
  const { t } = useTranslation("auth");
  const key = `auth.${page}.form.fields.password`;
  return (
    <FormField
      name="password"
      label={t(`${key}.label`)}
      note={<Translation i18nKey={`auth:${key}.note`} />}
      {...(className && { className })}
    >
      <TextField type="password" autoComplete="new-password" placeholder="************" />
    </FormField>
  );
};
