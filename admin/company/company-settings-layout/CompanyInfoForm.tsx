/*
 * Edits a company's name, email and address, or only shows them when the form is read-only. A save
 * first reconciles the address with the stored one, then sends the changed fields and takes the
 * answer's values as the new saved state. The same conversion prepares the company for the form at
 * the start, during the correction and after the save, so the three always have the same shape.
 */
import { useApolloClient } from "@apollo/client/react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { holdValues } from "../../../ui/forms/holdValues";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { SectionHeader } from "../../../ui/text/SectionHeader";
import { companyInfoSchema, type CompanyInfoValues } from "./companyInfoSchema";
import {
  CompanyProfileInfoDocument,
  useCompanyProfileInfoUpdateMutation,
  type CompanyProfileFragment,
} from "./CompanySettingsLayout.generated";

interface CompanyInfoFormProps {
  /**
   * Fills the form, and its id goes with both the query and the update.
   */
  company: CompanyProfileFragment;
  /** The platform keeps the company's information. */
  isReadOnly: boolean;
}

/**
 * Missing details become empty strings, so each text field has a value, even when there is no
 * address at all.
 */
const toValues = ({ displayName, email, address }: CompanyProfileFragment): CompanyInfoValues => ({
  displayName: displayName ?? "",
  email: email ?? "",
  address: {
    address1: address?.address1 ?? "",
    zip: address?.zip ?? "",
    city: address?.city ?? "",
  },
});

export const CompanyInfoForm = ({ company, isReadOnly }: CompanyInfoFormProps) => {
  const { t } = useTranslation("adminCompany", { keyPrefix: "components.ProfileCompanyInfo" });
  const client = useApolloClient();
  const refreshFrame = useRefreshFrame();
  const [update] = useCompanyProfileInfoUpdateMutation();
  const form = useSchemaForm<CompanyInfoValues>({
    validationSchema: companyInfoSchema(t),
    defaultValues: toValues(company),
    // The answer to a save must not undo what was typed meanwhile.
    values: toValues(company),
  });

  // Only the address is read again. It counts as one value among the changes, so a new zip code
  // takes the street and city along, and these may have changed on the server since the form was
  // filled.
  const correct = useCorrection(form, async () => {
    const { data } = await client.query({
      query: CompanyProfileInfoDocument,
      variables: { companyId: company.id },
      fetchPolicy: "no-cache",
    });
    // Stays without a value when the company can't be found.
    return data?.company && { address: toValues(data.company).address };
  });

  const save = async (values: CompanyInfoValues, changed: Partial<CompanyInfoValues>) => {
    // With nothing changed, no request is made and the success notice still appears.
    if (Object.keys(changed).length) {
      // Comes before the correction's request, so it precedes every wait of the save.
      const takeSaved = holdValues(form);
      try {
        const correction = await correct(values, changed);
        // Ends the save without an update or a notice; the finally block still refreshes the
        // frame.
        if (!correction) return undefined;
        // The form has no field for the country, so it joins the address here, before the changed
        // parts are picked.
        const address = { ...correction.address, country: "FR" as const };
        const input = { ...onlyChanged({ ...correction, address }, changed) };
        const { data } = await update({
          variables: { companyIdData: company.id, companyUpdateData: input },
        });
        // Sends an answer without a result down the same path as a failed request.
        if (!data?.companyUpdate) throw new Error("The company was not updated");
        // Uses the company from the answer, not the typed values, so the form takes over what was
        // really stored.
        takeSaved(toValues(data.companyUpdate.company));
      } catch {
        // Returning here keeps the success notice below from showing. The form is not given any
        // values, so the typed text is still there for another try.
        return toast.error(t("error"));
      } finally {
        // Also after a failure: the answer alone may have been lost.
        refreshFrame();
      }
    }
    return toast.success(t("success"));
  };

  // The field names are paths into the values: "address.zip" fills zip inside address. In
  // read-only use the fields stay legible and there is no submit button.
  return (
    <Form form={form} onValid={save} className="flex max-w-2xl flex-col gap-6">
      <UnsavedFormQuestion staysAfterSaving />
      <SectionHeader title={t("title")} />
      <FormField name="displayName" label={t("form.name")} required>
        <TextField autoComplete="organization" readOnly={isReadOnly} />
      </FormField>
      <FormField name="email" label={t("form.email")} note={t("form.note")} required>
        <TextField type="email" autoComplete="off" readOnly={isReadOnly} />
      </FormField>
      <FormField name="address.address1" label={t("form.address")} required>
        <TextField autoComplete="address-line1" readOnly={isReadOnly} />
      </FormField>
      <div className="grid gap-4 grid-cols-[minmax(0,1fr)_minmax(0,2fr)]">
        <FormField name="address.zip" label={t("form.zipCode")} required>
          <TextField autoComplete="postal-code" readOnly={isReadOnly} />
        </FormField>
        <FormField name="address.city" label={t("form.city")} required>
          <TextField autoComplete="address-level2" readOnly={isReadOnly} />
        </FormField>
      </div>
      {!isReadOnly && <SubmitButton className="self-start max-md:w-full">{t("cta")}</SubmitButton>}
    </Form>
  );
};
