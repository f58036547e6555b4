/*
 * Renders the form in which a beneficiary is declared or corrected; whether a beneficiary is
 * passed in decides which. Stored data becomes the starting values, the schema checks what is
 * typed, and a valid submission goes to the function from useSaveBeneficiary. That function
 * reports a duplicate back through a callback, which sets local state and brings up an alert. Two
 * flags lock the fields, but they differ in which buttons remain.
 */
import { useEffect, useState } from "react";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import type { BeneficiaryRelationship } from "../../../core/graphql/types.generated";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { InputDate } from "../../../ui/forms/inputs/dates/InputDate";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { RouteLeaveModalWarning } from "../../../ui/navigation/RouteLeaveModalWarning";
import { Translation } from "../../../ui/text/Translation";
import { FileUploadListField } from "../../../ui/uploads/FileUploadListField";
import { birthdateDateBounds } from "../personal-data/birthdateBounds";
import type { BeneficiaryFormFragment } from "./Beneficiaries.generated";
import {
  beneficiaryFormSchema,
  formatBeneficiaryAsFormDefaultValues,
  mostProofs,
} from "./beneficiaryFormSchema";
import { DeleteBeneficiary } from "./DeleteBeneficiary";
import { useSaveBeneficiary } from "./useSaveBeneficiary";

/**
 * The options on offer, and also the default for which of them a new beneficiary may take.
 */
const relationships = ["CHILD", "PARTNER"] as const;
/**
 * The date pickers for birth and union share these limits, the same ones the schema checks, so a
 * day that can be picked also lies within the validated range.
 */
const pastDays = { minDate: birthdateDateBounds.min, maxDate: birthdateDateBounds.max };

interface BeneficiaryFormProps {
  /** Absent for a new one. */
  beneficiary?: BeneficiaryFormFragment;
  /**
   * Runs at the end of a successful save, after the list of beneficiaries has been read again.
   */
  onSubmitSuccess?: () => void;
  /**
   * Called by the cancel button, which is rendered for a new beneficiary; an existing one has the
   * delete button in that place.
   */
  onCancel?: () => void;
  /**
   * Locks the fields as isPending does, but also takes away the whole row of buttons, so nothing
   * can be deleted or withdrawn either.
   */
  disabled?: boolean;
  /** Under review: nothing can be changed, but the declaration can be taken back. */
  isPending?: boolean;
  /**
   * Counts for a new beneficiary alone. A relationship left out of it stays in the list as a
   * disabled option. For an existing beneficiary the whole select is disabled, so this has no
   * effect there.
   */
  allowedBeneficiaryTypes?: readonly BeneficiaryRelationship[];
}

export const BeneficiaryForm = ({
  beneficiary,
  onSubmitSuccess,
  onCancel,
  disabled = false,
  isPending = false,
  allowedBeneficiaryTypes = relationships,
}: BeneficiaryFormProps) => {
  const { t } = useTranslation("account", { keyPrefix: "components.beneficiaryForm" });
  // A second translator, scoped to the validation texts, because the schema asks for short keys
  // such as "date" or "proofs" under that prefix.
  const { t: validationText } = useTranslation("account", {
    keyPrefix: "components.beneficiaryForm.validation",
  });
  // Kept beside the form's own errors because a duplicate concerns the declaration as a whole and
  // not one field.
  const [isDuplicate, setIsDuplicate] = useState(false);
  // Set by the proofs field while files are on their way; it puts the submit button in its loading
  // state.
  const [isUploading, setIsUploading] = useState(false);
  const form = useSchemaForm({
    validationSchema: beneficiaryFormSchema(validationText),
    defaultValues: formatBeneficiaryAsFormDefaultValues(beneficiary),
  });
  const { control, subscribe } = form;
  // An undefined id makes the hook declare a new beneficiary; with an id it corrects that one.
  const save = useSaveBeneficiary(form, beneficiary?.id, {
    onDuplicate: () => setIsDuplicate(true),
    onSuccess: onSubmitSuccess,
  });
  // Both feed the leave warning: it asks when there are unsaved changes, but not during a
  // submission, so a navigation made while saving isn't held up.
  const { isDirty, isSubmitting } = useFormState({ control });
  // Watched so that the union date field comes and goes as the select changes. A date left over
  // after switching from PARTNER to CHILD does no harm: the schema skips it, and saving leaves it
  // out.
  const isPartner = useWatch({ control, name: "relationship" }) === "PARTNER";
  // Any change to a value withdraws the duplicate alert, since it spoke of the values as they were
  // submitted. The effect hands back what subscribe returns, which ends the subscription on
  // unmount.
  useEffect(
    () => subscribe({ formState: { values: true }, callback: () => setIsDuplicate(false) }),
    [subscribe],
  );

  // For the fields both reasons weigh the same. The buttons below test disabled and isPending
  // separately, so that a pending declaration can still be withdrawn though it can't be saved.
  const isLocked = disabled || isPending;
  // Gives a field its name and label from one word: "firstName" yields that name and the text at
  // "firstName.label". The word must therefore be both a key of the schema and a key of the
  // translations.
  const text = (name: string) => ({ name, label: t(`${name}.label`) });
  return (
    <Form
      id={`beneficiary-${beneficiary?.id ?? "new"}`}
      form={form}
      onValid={save}
      className="grid items-start gap-5 md:grid-cols-2"
    >
      <RouteLeaveModalWarning shouldPrompt={isDirty && !isSubmitting} />
      <HeldFields className="contents">
        <FormField {...text("firstName")} required>
          <TextField
            disabled={isLocked}
            autoComplete="off"
            placeholder={t("firstName.placeholder")}
          />
        </FormField>
        <FormField {...text("lastName")} required>
          <TextField
            disabled={isLocked}
            autoComplete="off"
            placeholder={t("lastName.placeholder")}
          />
        </FormField>
        <FormField {...text("birthdate")} required>
          <InputDate
            name="birthdate"
            disabled={isLocked}
            closesOnSelect
            dayPickerProps={pastDays}
          />
        </FormField>
        <FormField {...text("relationship")} required>
          <NativeSelect
            disabled={isLocked || Boolean(beneficiary)}
            placeholder={t("relationship.placeholder")}
            options={relationships.map((value) => ({
              value,
              label: t(`relationship.${value}`),
              disabled: !beneficiary && !allowedBeneficiaryTypes.includes(value),
            }))}
          />
        </FormField>
        {isPartner && (
          <FormField {...text("unionDate")} className="md:col-end-2">
            <InputDate
              name="unionDate"
              disabled={isLocked}
              closesOnSelect
              dayPickerProps={pastDays}
            />
          </FormField>
        )}
        <FormField name="proofIds" label={t("proofs.label")} required className="md:col-span-2">
          <FileUploadListField
            uploadType="BENEFICIARY_PROOF"
            maxFileCount={mostProofs}
            disabled={isLocked}
            onUploadingChange={setIsUploading}
            info={t("proofs.info", { maxUploadFile: mostProofs })}
          >
            <Translation
              i18nKey="account:components.beneficiaryForm.proofs.content"
              components={{ 1: <span className="text-primary-dark underline" /> }}
            />
          </FileUploadListField>
        </FormField>
      </HeldFields>
      {isDuplicate && (
        <Alert role="alert" color="danger" icon="WarningTriangleOutline" className="md:col-span-2">
          {t("duplicate")}
        </Alert>
      )}
      {!disabled && (
        <div className="flex flex-col-reverse gap-3 md:col-span-2 md:flex-row md:justify-end">
          {beneficiary ? (
            <DeleteBeneficiary beneficiary={beneficiary} isPending={isPending} />
          ) : (
            <Button variant="stroke" color="neutral" onClick={onCancel}>
              {t("cancel")}
            </Button>
          )}
          {!isPending && (
            <SubmitButton loading={isUploading}>
              {t(beneficiary ? "saveChanges" : "save")}
            </SubmitButton>
          )}
        </div>
      )}
    </Form>
  );
};
