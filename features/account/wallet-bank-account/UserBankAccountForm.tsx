/*
 * Edits the bank account at the payment provider and keeps what is typed as a draft, so that it
 * outlives a change between the wide page and the phone page. Stored values are the form's
 * defaults, and the draft is laid over them on mounting. A save ends in one of three ways: the
 * saved values become the new defaults, a dialog asks for the personal data that the provider
 * refused, or a notice reports the failure.
 */
import { Suspense, useEffect, useEffectEvent, useState } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { flushSync } from "react-dom";
import { useFormState } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { holdValues } from "../../../ui/forms/holdValues";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  getMangopayParamErrorFields,
  mangopayParamErrorCode,
} from "../payment-provider-personal-data/getMangopayParamErrorFields";
import { draftOf, forgetDraft, keepDraft } from "./drafts";
import {
  toBankAccountValues,
  useBankAccountFormSchema,
  type BankAccountValues,
} from "./useBankAccountFormSchema";
import { useSaveBankAccount } from "./useSaveBankAccount";
import type { MangopayIbanFragment } from "./WalletBankAccount.generated";

/**
 * Its code is loaded when the dialog is first rendered, that is after a refusal by the provider.
 */
const UserDataFormModal = patientLazy(
  () => import("../payment-provider-personal-data/UserDataFormModal"),
);

interface UserBankAccountFormProps {
  bankAccount: MangopayIbanFragment | undefined;
  /** Called after a successful save. */
  onRefetch?: () => void;
}

export const UserBankAccountForm = ({ bankAccount, onRefetch }: UserBankAccountFormProps) => {
  const { t } = useTranslation(["translation", "errors"]);
  // Undefined keeps the dialog closed; an array opens it, even an empty one.
  const [refusedFields, setRefusedFields] = useState<string[]>();
  const stored = toBankAccountValues(bankAccount);
  const form = useSchemaForm({
    validationSchema: useBankAccountFormSchema(),
    defaultValues: stored,
    // The account can change elsewhere; what is being typed stays.
    values: stored,
  });
  const save = useSaveBankAccount(form, Boolean(bankAccount));
  // Compares with the stored values, so the button works only when something differs from them.
  const { isDirty } = useFormState({ control: form.control });

  const restoreDraft = useEffectEvent(() => {
    const draft = draftOf("bankAccount");
    // Keeps the stored values as defaults. With "A" stored and "B" in the draft, the field shows
    // "B" and the form counts as changed; without the option "B" would become the default and the
    // button would stay disabled.
    if (draft) form.reset(draft, { keepDefaultValues: true });
  });
  // Restores first and listens afterwards. The subscription's return value ends it on unmounting.
  // As an effect event, restoreDraft is no dependency, so a new render does not lay the draft over
  // the fields again.
  useEffect(() => {
    restoreDraft();
    return form.subscribe({
      formState: { values: true },
      // Runs on each change of the values; the copy gives the draft an object of its own.
      callback: ({ values }) => keepDraft({ bankAccount: { ...values } }),
    });
  }, [form]);

  const submit = async (values: BankAccountValues, changed: Partial<BankAccountValues>) => {
    // Taken before the request starts; the function it returns receives the saved values at the
    // end.
    const takeSaved = holdValues(form);
    let saved: MangopayIbanFragment | undefined;
    try {
      saved = await save(values, changed);
      // Without a saved account there is no success to report: the draft stays, no notice appears
      // and the caller is not told.
      if (!saved) return;
    } catch (error) {
      matchApiError(error, {
        // The provider objects to personal data that this form does not hold, so the refused
        // fields go to the dialog.
        [mangopayParamErrorCode]: () => setRefusedFields(getMangopayParamErrorFields(error)),
        default: () => toast.error(t("errors:default")),
      });
      return;
    }
    // Nothing is unsaved any more, and the page must know before it is left.
    flushSync(() => takeSaved(toBankAccountValues(saved)));
    // Must follow the step above: a change of the form's values runs the subscription, which would
    // store a draft again.
    forgetDraft("bankAccount");
    toast.success(t("UserBankAccountForm.succes"));
    // Comes last because the caller may leave the page here, as BankAccountIbanPage does.
    onRefetch?.();
  };

  return (
    <>
      {/* Recordings of visits leave out what is in here. */}
      <div data-hj-suppress>
        <Form form={form} onValid={submit} className="grid gap-5 lg:grid-cols-2">
          <UnsavedFormQuestion staysAfterSaving />
          <FormField
            name="ownerName"
            label={t("UserBankAccount.name")}
            note={t("UserBankAccount.info")}
            required
          >
            <TextField autoComplete="name" />
          </FormField>
          <FormField name="IBAN" label={t("UserBankAccount.iban")} required>
            {/* The browser would keep it among the texts that it offers again. */}
            <TextField autoComplete="off" autoCapitalize="characters" spellCheck={false} />
          </FormField>
          <SubmitButton disabled={!isDirty} className="lg:col-span-2 lg:justify-self-start">
            {t("UserBankAccountForm.submit")}
          </SubmitButton>
        </Form>
      </div>
      {refusedFields && (
        <Suspense>
          <UserDataFormModal
            isModalOpen
            mangopayParamError={refusedFields}
            onClose={() => setRefusedFields(undefined)}
          />
        </Suspense>
      )}
    </>
  );
};
