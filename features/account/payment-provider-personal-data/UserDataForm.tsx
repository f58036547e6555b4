/*
 * Asks a person for the data that is missing or was refused, and saves what they changed. What to
 * ask is settled once from the viewer and the refused names, and that answer decides both the list
 * in the warning and the fields rendered. On mount, refused fields that already hold a value are
 * marked with an error. A submission passes through the correction step, is cut down to its
 * changes, is sent, and ends with a toast and onSaved.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { formatIsoDate, toDate } from "../../../core/dates/dates";
import { settleUnanswered } from "../../../core/graphql/settleUnanswered";
import { toast } from "../../../core/notices/toasts";
import { CancelButton } from "../../../ui/forms/CancelButton";
import { Divider } from "../../../ui/controls/Divider";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { InputDate } from "../../../ui/forms/inputs/dates/InputDate";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { toAddressValues } from "../address-form/addressFormSchema";
import { birthdateDateBounds } from "../personal-data/birthdateBounds";
import { useNationalityOptions } from "../personal-data/usePlaceOptions";
import { missingUserData, refusedFields, userDataFields } from "./missingUserData";
import {
  UserDataFormModalDefaultsDocument,
  useUserAccountMissingDataUpdateMutation,
  type UserAccountCoreDataFragment,
} from "./PaymentProviderPersonalData.generated";
import { UserDataAddressFields } from "./UserDataAddressFields";
import { userDataFormSchema, type UserDataValues } from "./userDataFormSchema";

/**
 * The opening line of the warning for each purpose. The purpose type is taken from these keys, so
 * a new purpose starts with an entry here.
 */
const titles = {
  bankAccount: "infos.title",
  payment: "infos.paymentTitle",
  reimbursement: "infos.reimbursementTitle",
} as const;
export type UserDataPurpose = keyof typeof titles;

interface UserDataFormProps {
  viewer: UserAccountCoreDataFragment;
  /**
   * Feeds two steps: which fields are asked for, and which of them are marked as wrong at the
   * start. Left out, no field is marked.
   */
  refusedNames?: readonly string[] | undefined;
  purpose?: UserDataPurpose | undefined;
  onCancel: () => void;
  onSaved: () => void;
}

/**
 * Turns stored data into form values, with empty strings for an absent birthdate or nationality.
 * The address is spread out, so its parts sit beside the others and not in an object of their own.
 * The check in save uses this too, so stored and typed values are compared in the same form.
 */
const toValues = ({ billingAddress, birthdate, nationality }: UserAccountCoreDataFragment) => ({
  birthdate: birthdate ? formatIsoDate(birthdate) : "",
  nationality: nationality ?? "",
  ...toAddressValues(billingAddress),
});

export const UserDataForm = ({
  viewer,
  refusedNames,
  purpose = "bankAccount",
  onCancel,
  onSaved,
}: UserDataFormProps) => {
  const { t } = useTranslation("core", { keyPrefix: "components.UserDataFormModal" });
  const nationalities = useNationalityOptions();
  const client = useApolloClient();
  const [update] = useUserAccountMissingDataUpdateMutation();
  // What was asked for stays while the form is open, also once the answer is known.
  const [asked] = useState(() => missingUserData(viewer, refusedNames));
  const form = useSchemaForm({
    validationSchema: userDataFormSchema(t),
    defaultValues: toValues(viewer),
  });

  // Reads the address anew, past the cache. Birthdate and nationality are not part of what this
  // reader returns.
  const correct = useCorrection(form, async () => {
    const { data } = await client.query({
      query: UserDataFormModalDefaultsDocument,
      fetchPolicy: "no-cache",
    });
    return data?.viewer && toAddressValues(data.viewer.billingAddress);
  });

  // An effect event, so the effect can use the current props and form without listing them as
  // dependencies and running again when they change.
  const markRefused = useEffectEvent(async () => {
    if (!refusedNames) return;
    // What is still to be filled in isn't wrong yet.
    const values = form.getValues();
    // Fields with an empty value drop out here, so neither validation nor a refusal marks them.
    const filled = userDataFields.filter((name) => values[name]);
    // Validation has to finish before the refusals are set: a field that passes it has its error
    // cleared, which would wipe out a message set earlier.
    await form.trigger(filled);
    for (const { field, message } of refusedFields(refusedNames))
      if (filled.includes(field)) form.setError(field, { type: "custom", message: t(message) });
  });
  // The void discards the promise, since React expects an effect to return nothing or a cleanup
  // function.
  useEffect(() => void markRefused(), []);

  const save = async (values: UserDataValues, changed: Partial<UserDataValues>) => {
    // Tells from the cache whether the submitted changes are already stored. Fields outside
    // changed count as matching: if only the nationality changed, a different stored birthdate
    // doesn't matter. With nothing cached the result is falsy.
    const isStored = () => {
      const known = client.readQuery({ query: UserDataFormModalDefaultsDocument })?.viewer;
      const stored = known && toValues(known);
      return (
        stored &&
        userDataFields.every((name) => !(name in changed) || stored[name] === values[name])
      );
    };
    try {
      const correction = await correct(values, changed);
      // Stops without a toast, and the form stays open because onSaved isn't called.
      if (!correction) return;
      const { birthdate, nationality, ...billingAddress } = correction;
      // The form's address fields are flat, but the input nests them under billingAddress. A
      // changed city puts "city" in changed, which has no counterpart in the input, so a
      // billingAddress key is added to stand for it. The address then goes as a whole, with the
      // parts that weren't touched.
      const hasNewAddress = Object.keys(billingAddress).some((field) => field in changed);
      const userData = onlyChanged(
        { birthdate: toDate(birthdate), nationality, billingAddress },
        { ...changed, ...(hasNewAddress && { billingAddress }) },
      );
      // With nothing to send, no request is made, and the code goes on to the success toast and
      // onSaved.
      if (userData)
        await settleUnanswered(
          () => update({ variables: { userId: viewer.id, userData } }),
          isStored,
        );
    } catch {
      // Any failure above gets this one message. Returning here keeps the form open with what was
      // typed.
      toast.error(t("changesFailed"));
      return;
    }
    toast.success(t("changesSaved"));
    // Left to the caller, which closes the dialog; this form doesn't close itself.
    onSaved();
  };

  return (
    <Form form={form} onValid={save} className="flex flex-col gap-5">
      <Alert color="warning">
        {t(titles[purpose])}
        <ul className="mt-1 list-disc pl-5">
          {asked.birthdate && <li>{t("infos.birthdate")}</li>}
          {asked.nationality && <li>{t("infos.nationality")}</li>}
          {asked.address && <li>{t("infos.address")}</li>}
        </ul>
      </Alert>
      <HeldFields className="contents">
        {asked.birthdate && (
          <FormField name="birthdate" label={t("birthdate.label")} required>
            <InputDate
              name="birthdate"
              autoComplete="bday"
              closesOnSelect
              dayPickerProps={{
                minDate: birthdateDateBounds.min,
                maxDate: birthdateDateBounds.max,
              }}
            />
          </FormField>
        )}
        {asked.nationality && (
          <FormField name="nationality" label={t("nationality.label")} required>
            <NativeSelect options={nationalities} placeholder={t("nationality.placeholder")} />
          </FormField>
        )}
        {asked.address && (
          <>
            {(asked.birthdate || asked.nationality) && <Divider top={0} bottom={0} />}
            <UserDataAddressFields />
          </>
        )}
      </HeldFields>
      <div className="mt-2 grid grid-cols-2 gap-4">
        <CancelButton fluid onClick={onCancel}>
          {t("cta.cancel")}
        </CancelButton>
        <SubmitButton fluid>{t("cta.submit")}</SubmitButton>
      </div>
    </Form>
  );
};
