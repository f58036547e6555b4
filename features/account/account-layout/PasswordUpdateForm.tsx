/*
 * Lets a signed-in person replace the password by giving the old one and a new one. The schema
 * checks both fields first, then a save goes through `store`, which sends the mutation and treats
 * a retry differently from a first try. Known refusals come back as a message on the field
 * concerned, others as a toast. The draft behind `store` is forgotten after a success or a refused
 * old password.
 */
import { useTranslation } from "react-i18next";
import * as z from "zod/mini";
import { hasErrorCode } from "../../../core/errors/graphqlErrors";
import { matchApiError } from "../../../core/errors/matchApiError";
import { useDraftOnce } from "../../../core/graphql/useDraftOnce";
import { toast } from "../../../core/notices/toasts";
import { newPasswordRules } from "../../../frame/session/newPasswordRules";
import { cn } from "../../../ui/cn";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { holdValues } from "../../../ui/forms/holdValues";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  useUpdatePasswordMutation,
  type PasswordUpdateFormUserFragment,
} from "./AccountLayout.generated";

interface PasswordUpdateFormProps {
  user: PasswordUpdateFormUserFragment;
  className?: string;
}

/**
 * Ends of the translation keys for broken rules: `min` is looked up as
 * `fields.newPassword.errors.minlength`. Each rule asked for in the schema needs an entry here.
 */
const ruleTexts = {
  min: "minlength",
  lowercase: "lowerCase",
  uppercase: "upperCase",
  number: "number",
};

const empty = { password: "", newPassword: "" };
type Passwords = typeof empty;

export const PasswordUpdateForm = ({ user, className }: PasswordUpdateFormProps) => {
  const { t } = useTranslation("user", { keyPrefix: "forms.passwordUpdate" });
  const [update] = useUpdatePasswordMutation();
  const change = (input: Passwords) => update({ variables: { input } });
  /** Fails unless the person has that password: it can't be chosen again, or makes no difference. */
  const ensureHeld = async (password: string) => {
    try {
      await change({ password, newPassword: password });
    } catch (error) {
      // This refusal is taken as the sign that the password holds. Any other error, such as a
      // wrong password, goes on to the caller.
      if (!hasErrorCode(error, "auth/password-reused")) throw error;
    }
  };
  // After a lost answer, the new password of that try may be the old one of the next.
  const { store, forget } = useDraftOnce<Passwords, unknown>(
    async (input, isRetry) => {
      try {
        await change(input);
      } catch (error) {
        // Say A is to become B, B is stored and the answer is lost. The retry sends A again and is
        // refused as invalid, since B now holds; `ensureHeld` then sends B for B, and "reused"
        // lets the retry end as a success. On a first try the refusal goes straight on to the
        // form.
        if (!isRetry || !hasErrorCode(error, "auth/invalid-password")) throw error;
        // The first try may have arrived: then the new password is the one that holds.
        await ensureHeld(input.newPassword);
      }
    },
    (_answer, { newPassword }, held) => change({ password: held.newPassword, newPassword }),
  );
  // `abort` ends the checks at an empty field, so it gets this message alone and not those of the
  // length and letter rules too.
  const required = (field: string) =>
    z.minLength(1, { error: t(`fields.${field}.errors.required`), abort: true });
  const form = useSchemaForm({
    validationSchema: z.object({
      password: z.string().check(required("password")),
      newPassword: z
        .string()
        .check(
          required("newPassword"),
          ...newPasswordRules(
            (rule) => t(`fields.newPassword.errors.${ruleTexts[rule]}`),
            ["min", "lowercase", "uppercase", "number"],
          ),
        ),
    }),
    defaultValues: empty,
  });

  const save = async (input: Passwords) => {
    // Returns a function because `matchApiError` takes handlers; the one for a wrong password has
    // a step of its own and so calls the result itself.
    const mark = (field: "newPassword" | "password", error: string) => () =>
      form.setError(
        field,
        { message: t(`fields.${field}.errors.${error}`) },
        { shouldFocus: true },
      );
    const takeSaved = holdValues(form);
    try {
      await store(input);
      forget();
    } catch (error) {
      matchApiError(error, {
        "auth/invalid-password": () => {
          // What is typed next counts, whatever was tried.
          forget();
          mark("password", "invalid")();
        },
        "auth/password-reused": mark("newPassword", "reused"),
        default: () => toast.error(t("errors.default")),
      });
      return;
    }
    // Blank values become the saved ones, so neither password lingers in the fields.
    takeSaved(empty);
    toast.success(t("success.default"));
  };

  // Who signs in through the company has no password here.
  const disabled = user.isSSOEnabled;
  const field = (name: "newPassword" | "password") => ({ name, label: t(`fields.${name}.label`) });
  return (
    <Form
      form={form}
      onValid={save}
      className={cn("grid items-start gap-5 lg:grid-cols-2", className)}
    >
      <FormField {...field("password")} required>
        <TextField
          type="password"
          disabled={disabled}
          autoComplete="current-password"
          placeholder={t("fields.password.placeholder")}
        />
      </FormField>
      <FormField {...field("newPassword")} required note={t("fields.newPassword.note")}>
        <TextField
          type="password"
          disabled={disabled}
          autoComplete="new-password"
          placeholder={t("fields.newPassword.placeholder")}
        />
      </FormField>
      <SubmitButton disabled={disabled} className="lg:col-span-2 lg:justify-self-start">
        {t("submit")}
      </SubmitButton>
    </Form>
  );
};
