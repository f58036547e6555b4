/*
 * Collects the details of a new member, checks them against the schema and hands them to the
 * creation hook. Success goes up to the parent, which either closes the dialog or mounts this form
 * again for the next person. A failure stays here: a refused email address is shown at its field,
 * anything else as a general notice, and what was typed remains for another try.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { tellFailure } from "../../../core/errors/tellFailure";
import { matchApiError } from "../../../core/errors/matchApiError";
import { rested } from "../../../core/timing/rested";
import { useIsShown } from "../../../core/timing/useIsShown";
import { useMountEffect } from "../../../core/timing/useMountEffect";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Divider } from "../../../ui/controls/Divider";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import { InputDate } from "../../../ui/forms/inputs/dates/InputDate";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { Translation } from "../../../ui/text/Translation";
import { createUserSchema, emptyUser, type CreateUserFormValues } from "./createUserSchema";
import { useCreateUser } from "./useCreateUser";

interface CreateUserFormProps {
  companyId: string;
  /** Somebody was just created, and the next one follows. */
  isNext: boolean;
  /**
   * Receives the checkbox's value as it was submitted: true asks for a new form, false lets the
   * dialog close.
   */
  onCreated: (keepOpen: boolean) => void;
  onCancel: () => void;
}

export const CreateUserForm = ({ companyId, isNext, onCreated, onCancel }: CreateUserFormProps) => {
  const { t } = useTranslation("users", { keyPrefix: "createUserDialog" });
  // A second translator with a narrower prefix, because the schema's parameter is typed for the
  // keys under "createUserDialog.fields".
  const { t: fields } = useTranslation("users", { keyPrefix: "createUserDialog.fields" });
  const create = useCreateUser(companyId);
  // The checkbox starts as isNext. A following form exists only because the box was ticked in the
  // one before, so it stays ticked from person to person until someone clears it.
  const form = useSchemaForm<CreateUserFormValues>({
    mode: "onSubmit",
    validationSchema: createUserSchema(fields),
    defaultValues: { ...emptyUser, keepOpenToCreateAnotherUser: isNext },
  });
  // Gives a function, not a value, so that the question can be asked after the request has ended.
  const isShown = useIsShown();
  // The second of a double press, which created the one before, would find the empty fields wrong.
  const [isRested, setIsRested] = useState(!isNext);
  // Concerns following forms only. The first one starts out rested, with its submit button ready
  // at once.
  useMountEffect(() => {
    if (!isNext) return;
    // The form that held the focus has been replaced, so the focus is put on the first field for
    // typing to go on.
    form.setFocus("firstName");
    // Until this resolves the submit button shows as loading, which holds back the late press
    // described above.
    void rested().then(() => setIsRested(true));
  });

  // The reason is both the error's type and the last part of its text key: "usedCompany" reads
  // "email.errors.usedCompany". The focus moves to the email field so that it can be corrected at
  // once.
  const refuseEmail = (reason: "used" | "usedCompany") =>
    form.setError(
      "email",
      { type: reason, message: fields(`email.errors.${reason}`) },
      { shouldFocus: true },
    );
  // Catches what the creation throws and turns it into a message. onCreated is called only after a
  // success, so a failed attempt keeps the same form with its values.
  const submit = async (values: CreateUserFormValues) => {
    try {
      await create(values);
      // Who has closed the dialog meanwhile may be filling in the next one.
      if (isShown()) onCreated(values.keepOpenToCreateAnotherUser);
    } catch (error) {
      // The duplicate address can come back under three codes. In a validation error it is one
      // rule among others, so the details are searched for it. Each Object() turns a missing level
      // into an empty object; without the outermost one, "in" would throw a TypeError on
      // undefined, and no message would appear.
      matchApiError(error, {
        "validation-error": (details) =>
          "IsEmailUnique" in Object(Object(Object(details).fields)["user.create.email"])
            ? refuseEmail("used")
            : tellFailure(t("error.label"), error),
        "auth/email-already-exists": () => refuseEmail("used"),
        "auth/email-already-exists-in-company": () => refuseEmail("usedCompany"),
        // Errors with no handler of their own end here, so they still lead to a notice.
        default: () => tellFailure(t("error.label"), error),
      });
    }
  };

  // The two buttons stand outside HeldFields, which wraps the inputs alone. Submitting goes
  // through onValid, while cancelling calls the parent directly and sends nothing.
  return (
    <Form id="create-user" form={form} onValid={submit} className="flex flex-col gap-5">
      <HeldFields className="contents">
        <div className="grid gap-5 sm:grid-cols-2">
          <FormField name="firstName" label={t("fields.firstName.label")} required>
            <TextField placeholder="Camille" autoComplete="off" />
          </FormField>
          <FormField name="lastName" label={t("fields.lastName.label")} required>
            <TextField placeholder="Durand" autoComplete="off" />
          </FormField>
        </div>
        <FormField name="email" label={t("fields.email.label")} required>
          <TextField
            inputMode="email"
            autoCapitalize="none"
            placeholder="camille.durand@example.com"
            autoComplete="off"
          />
        </FormField>
        <FormField name="role" label={t("fields.role.label")}>
          <ChoiceList
            items={[
              { value: "MEMBER", label: t("fields.role.member") },
              { value: "ADMIN", label: t("fields.role.admin") },
            ]}
            className="grid sm:grid-cols-2 sm:gap-5"
          />
        </FormField>
        <Divider top={0} bottom={0} />
        <div className="grid gap-5 sm:grid-cols-2">
          <FormField name="joinedAt" label={t("fields.joinedAt.label")}>
            <InputDate name="joinedAt" />
          </FormField>
          <FormField name="leftAt" label={t("fields.leftAt.label")}>
            <InputDate name="leftAt" />
          </FormField>
          <FormField name="contract" label={t("fields.contract.label")}>
            <TextField placeholder={t("fields.contract.placeholder")} />
          </FormField>
          <FormField name="worksite" label={t("fields.worksite.label")}>
            <TextField placeholder={t("fields.worksite.placeholder")} />
          </FormField>
        </div>
        <FormField name="keepOpenToCreateAnotherUser">
          <Checkbox
            label={
              <span>
                <Translation i18nKey="users:createUserDialog.fields.keepOpen.label" />
              </span>
            }
          />
        </FormField>
      </HeldFields>
      <div className="grid grid-cols-2 gap-4">
        <CancelButton onClick={onCancel}>{t("actions.cancel")}</CancelButton>
        <SubmitButton loading={!isRested}>{t("actions.submit")}</SubmitButton>
      </div>
    </Form>
  );
};
