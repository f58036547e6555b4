/*
 * The form for writing a new proof or correcting a saved one. The chosen kind decides which fields
 * appear, and the schema built from the same kinds checks them. On submit the values pass through
 * `useCorrection`, which for a saved proof can read what the server holds, and what comes out goes
 * to `onCreate` or `onUpdate`. The title follows the kind until the person writes their own.
 */
import { useApolloClient } from "@apollo/client/react";
import { useEffect, useEffectEvent, useState } from "react";
import { useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { TextField } from "../../../ui/forms/TextField";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { RouteLeaveModalWarning } from "../../../ui/navigation/RouteLeaveModalWarning";
import { Translation } from "../../../ui/text/Translation";
import { FileUploadListField } from "../../../ui/uploads/FileUploadListField";
import { ProofAlert } from "./ProofAlert";
import { ProofBeneficiarySelect, type ProofBeneficiary } from "./ProofBeneficiarySelect";
import {
  UserAccountProofsViewDocument,
  type CompanyUserProofFragment,
  type UserProofFragment,
} from "./ProofFiles.generated";
import {
  formatProofFileAsFormDefaultValues,
  mostProofFiles,
  userProofFormSchema,
  type ProofFormValues,
} from "./proofForm";
import { ProofFormFieldComponent } from "./ProofFormFieldComponent";
import { UserProofButtons } from "./UserProofButtons";
import { useProofTexts } from "./useProofTexts";

export interface UserProofFormProps {
  /**
   * Without it the form is for a new proof: `onCreate` and `onClose` are used instead of
   * `onUpdate` and `onDelete`.
   */
  proofFile?: UserProofFragment;
  companyUserProofsConfigs: readonly CompanyUserProofFragment[];
  beneficiaries: readonly ProofBeneficiary[];
  /**
   * The form begins with these, and the choice of kind is compared with them to tell whether it
   * has changed.
   */
  defaultValues: ProofFormValues;
  /**
   * Disables the fields, not the buttons, which go by the proof's status.
   */
  disabled?: boolean;
  /** Something of the list is being sent. */
  loading?: boolean;
  onCreate?: (values: ProofFormValues) => Promise<void>;
  onUpdate?: (values: ProofFormValues) => Promise<void>;
  onDelete?: () => void;
  onClose?: () => void;
}

export const UserProofForm = ({
  proofFile,
  companyUserProofsConfigs: kinds,
  beneficiaries,
  defaultValues,
  disabled = false,
  loading = false,
  onCreate,
  onUpdate,
  onDelete,
  onClose,
}: UserProofFormProps) => {
  const { t } = useTranslation("account");
  const { filesText, kindText, reasonText } = useProofTexts();
  // Set by the file field and joined with `loading` for the submit button, as a proof shouldn't be
  // sent with files still on their way.
  const [isUploading, setIsUploading] = useState(false);
  const form = useSchemaForm({ validationSchema: userProofFormSchema(kinds, t), defaultValues });
  const client = useApolloClient();
  const { id: userId } = useAuthenticatedUser();
  // Reads the stored proof in the shape of the form's values, so that the two can be compared.
  const read = async () => {
    // "no-cache" neither reads nor writes Apollo's cache. A write would reach the page's list,
    // change the default values and so the form's key, and rebuild the form in the middle of a
    // submit.
    const { data } = await client.query({
      query: UserAccountProofsViewDocument,
      variables: { userId },
      fetchPolicy: "no-cache",
    });
    // Undefined if the proof is no longer in the list; `read` then gives undefined as well.
    const stored = data?.proofFiles.find(({ id }) => id === proofFile?.id);
    return stored && formatProofFileAsFormDefaultValues(stored, kinds);
  };
  // A new proof has nothing on the server to compare with, so no reader is passed.
  const correct = useCorrection(form, proofFile && read);
  const { isDirty, isSubmitting } = useFormState({ control: form.control });
  const typeId = useWatch({ control: form.control, name: "type" });
  // Undefined until a kind is chosen, and also if the proof's kind isn't among those of the
  // company.
  const kind = kinds.find(({ id }) => id === typeId);
  const text = (key: string) => t(`components.UserProof.${key}`);

  // The title says what kind it is until the person writes another.
  const followKind = useEffectEvent(() => {
    const title = form.getValues("name");
    // An empty title, or one equal to the text of any kind, may be overwritten. After switching
    // from "tax" to "schoolCertificate", a title that is still the text for "tax" is replaced,
    // while one in the person's own words stays.
    const isOurs = !title || kinds.some(({ name }) => kindText(name) === title);
    // Filling in the title for the kind that the form began with doesn't mark it as changed, or
    // merely opening the form would lead to the warning about leaving the page.
    if (kind && !disabled && isOurs)
      form.setValue("name", kindText(kind.name), { shouldDirty: typeId !== defaultValues.type });
  });
  // Runs on mount and when the kind changes. The effect event sees the latest values without being
  // a dependency, so typing a title doesn't run it again.
  useEffect(() => followKind(), [typeId]);

  // The kind is passed among the changes even if the person left it alone.
  const save = async (values: ProofFormValues, changed: Partial<ProofFormValues>) => {
    // The fields are those of the kind that was shown.
    const proof = await correct(values, { ...changed, type: values.type });
    // If `correct` gives nothing back, nothing is sent and the form stays as it is.
    if (proof) await (proofFile ? onUpdate : onCreate)?.(proof);
  };

  const status = proofFile?.status ?? "CREATED";
  // Metadata has no fixed shape, so the reason is taken as unknown and used below if it is a
  // non-empty string.
  const reason: unknown = proofFile?.metadata?.rejectReason;
  // Files, fields and title wait for a kind, except in a disabled form: there the files and the
  // title of a proof show even if its kind isn't found. Field keys contain the kind's id, so
  // fields of the same name in two kinds don't share a component. The warning about leaving is
  // held back during a submit.
  return (
    <Form
      id={`proof-${proofFile?.id ?? "new"}`}
      form={form}
      onValid={save}
      className="grid items-start gap-5 md:grid-cols-2"
    >
      <RouteLeaveModalWarning shouldPrompt={isDirty && !isSubmitting} />
      <div className="md:col-span-2">
        <ProofAlert
          status={status}
          rejectReason={typeof reason === "string" && reason ? reasonText(reason) : ""}
          replacedAt={proofFile?.replacedAt ?? null}
        />
      </div>
      <HeldFields className="contents">
        <FormField name="type" label={text("type.label")} required>
          <NativeSelect
            disabled={disabled}
            placeholder={text("type.placeholder")}
            options={kinds.map(({ id, name }) => ({ value: id, label: kindText(name) }))}
          />
        </FormField>
        {kind?.hasBeneficiary && (
          <FormField name="beneficiaryId" label={text("beneficiary.label")} required>
            <ProofBeneficiarySelect beneficiaries={beneficiaries} disabled={disabled} />
          </FormField>
        )}
        {(kind || disabled) && (
          <>
            <FormField
              name="proofIds"
              label={filesText(kind?.name ?? "")}
              required
              className="md:col-span-2"
            >
              <FileUploadListField
                uploadType="PROOF_FILE"
                maxFileCount={mostProofFiles}
                disabled={disabled}
                onUploadingChange={setIsUploading}
              >
                <Translation
                  i18nKey="account:components.UserProof.fileDropper.content"
                  components={{ 1: <span className="text-primary-dark underline" /> }}
                />
              </FileUploadListField>
            </FormField>
            {kind?.fields.map((field) => (
              <ProofFormFieldComponent
                key={`${kind.id}.${field.name}`}
                field={field}
                proofId={kind.id}
                disabled={disabled}
              />
            ))}
            <FormField
              name="name"
              label={text("name.label")}
              note={text("name.note")}
              className="md:col-span-2"
            >
              <TextField disabled={disabled} />
            </FormField>
          </>
        )}
      </HeldFields>
      <UserProofButtons
        status={status}
        loading={loading || isUploading}
        onCancel={proofFile ? onDelete : onClose}
      />
    </Form>
  );
};
