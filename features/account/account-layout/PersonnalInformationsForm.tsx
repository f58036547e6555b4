/*
 * Edits a person's names, birth date, nationality, contact address and phone; the main email is
 * shown but can't be changed. `toValues` turns a stored user into field values both at the start
 * and after a save, so the two have the same form. A save sends the changed fields through
 * `toUserUpdateInput` and takes the server's answer as the new saved state. The phone number is
 * read through a promise, so the component may suspend at first and needs a Suspense boundary
 * above it.
 */
import { use, useState } from "react";
import { useTranslation } from "react-i18next";
import { formatIsoDate } from "../../../core/dates/dates";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { cn } from "../../../ui/cn";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { InputDate } from "../../../ui/forms/inputs/dates/InputDate";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { holdValues } from "../../../ui/forms/holdValues";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { birthdateDateBounds } from "../personal-data/birthdateBounds";
import { useNationalityOptions } from "../personal-data/usePlaceOptions";
import {
  usePersonnalInformationsFormUpdateMutation,
  type PersonnalInformationsFormUserFragment,
} from "./AccountLayout.generated";
import { personalInformationSchema, type PersonalInformation } from "./personalInformationSchema";
import { readablePhone } from "./readablePhone";
import { toUserUpdateInput } from "./toUserUpdateInput";

interface PersonnalInformationsFormProps {
  user: PersonnalInformationsFormUserFragment;
  disabled?: boolean;
  className?: string;
}

/**
 * A missing birth date or nationality becomes an empty string, but the contact address may stay
 * null: the schema tells that from an emptied field. The phone comes as a parameter because making
 * it readable takes a promise, which the first render and the save each wait for in their own way.
 */
const toValues = (user: PersonnalInformationsFormUserFragment, phone: string) => ({
  firstName: user.firstName,
  lastName: user.lastName,
  birthDate: user.birthdate ? formatIsoDate(user.birthdate) : "",
  nationality: user.nationality ?? "",
  email: user.email,
  contactEmail: user.contactEmail,
  phone,
});

export const PersonnalInformationsForm = ({
  user,
  disabled = false,
  className,
}: PersonnalInformationsFormProps) => {
  const { t } = useTranslation("user", { keyPrefix: "forms.personnalInformations" });
  const nationalities = useNationalityOptions();
  const [update] = usePersonnalInformationsFormUpdateMutation();
  // As the form begins: reading a saved number anew would take the form away for a moment.
  const [firstPhone] = useState(user.phone);
  // `use` needs the same promise on each render, which `readablePhone` provides by keeping one per
  // number. That promise falls back to the stored number instead of rejecting, so a failed load of
  // the numbering plans doesn't break the form.
  const form = useSchemaForm({
    validationSchema: personalInformationSchema(t, user.hasMandatoryContactGatheringRegistrations),
    defaultValues: toValues(user, firstPhone ? use(readablePhone(firstPhone)) : ""),
  });

  const save = async (values: PersonalInformation, changed: Partial<PersonalInformation>) => {
    const takeSaved = holdValues(form);
    let saved = values;
    try {
      // Undefined when nothing changed: the request is skipped, and the save still ends as a
      // success with the values as typed.
      const input = await toUserUpdateInput(values, changed);
      const answer = input && (await update({ variables: { userId: user.id, input } }));
      // The other fields may have been changed elsewhere.
      const stored = answer?.data?.userUpdate?.user;
      // A number typed as "06 12 34 56 78" goes out as "+33612345678", so the stored one is made
      // readable again before it reaches the field. If the answer holds no user, the typed values
      // count as saved.
      if (stored) saved = toValues(stored, stored.phone ? await readablePhone(stored.phone) : "");
    } catch (error) {
      // The schema lets an empty birth date pass, so the server can still refuse it. That answer
      // is shown on the field; the rest end in a toast.
      matchApiError(error, {
        "mangopay-user/birthdate-required": () =>
          form.setError(
            "birthDate",
            { message: t("fields.birthDate.errors.required") },
            { shouldFocus: true },
          ),
        default: () => toast.error(t("errors.default")),
      });
      return;
    }
    takeSaved(saved);
    toast.success(t("success.default"));
  };

  const label = (field: string) => ({ name: field, label: t(`fields.${field}.label`) });
  return (
    <Form form={form} onValid={save} className={cn("grid gap-5 lg:grid-cols-2", className)}>
      <UnsavedFormQuestion staysAfterSaving />
      <FormField {...label("firstName")} required>
        <TextField disabled={disabled} autoComplete="given-name" />
      </FormField>
      <FormField {...label("lastName")} required>
        <TextField disabled={disabled} autoComplete="family-name" />
      </FormField>
      <FormField {...label("birthDate")}>
        <InputDate
          name="birthDate"
          disabled={disabled}
          autoComplete="bday"
          closesOnSelect
          dayPickerProps={{ minDate: birthdateDateBounds.min, maxDate: birthdateDateBounds.max }}
        />
      </FormField>
      <FormField {...label("nationality")}>
        <NativeSelect
          disabled={disabled}
          options={[
            {
              value: "",
              label: t("fields.nationality.placeholder"),
              // Once given, it can be corrected, and not taken away.
              disabled: Boolean(user.nationality),
            },
            ...nationalities,
          ]}
        />
      </FormField>
      <FormField {...label("email")} note={t("fields.email.note")}>
        <TextField disabled type="email" autoComplete="email" />
      </FormField>
      <FormField {...label("contactEmail")}>
        <TextField disabled={disabled} type="email" autoComplete="email" />
      </FormField>
      <FormField {...label("phone")}>
        <TextField disabled={disabled} type="tel" autoComplete="tel" />
      </FormField>
      <SubmitButton disabled={disabled} className="lg:col-span-2 lg:justify-self-start">
        {t("submit")}
      </SubmitButton>
    </Form>
  );
};
