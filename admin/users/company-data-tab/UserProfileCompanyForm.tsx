/*
 * Edits a member's employment data together with the custom fields that the company defines. The
 * membership arrives as a prop and the field definitions by query; both go to
 * useUserProfileCompanyForm, which returns the form and the save function run on a valid submit.
 * The employment part shows at once, without waiting for the query. The custom part appears when
 * there is at least one definition, and gives way to a retry when the query failed without data,
 * so the employment data can still be edited.
 */
import { useTranslation } from "react-i18next";
import { birthdateDateBounds } from "../../../features/account/personal-data/birthdateBounds";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { ProfileActions, ProfileSection } from "../user-detail-layout/ProfileForm";
import type { CompanyMembershipUserInfosFragment } from "../user-detail-layout/UserDetailLayout.generated";
import { useCompanyCustomFieldsQuery } from "./CompanyDataTab.generated";
import { useUserProfileCompanyForm } from "./useUserProfileCompanyForm";

interface UserProfileCompanyFormProps {
  companyId: string;
  membership: CompanyMembershipUserInfosFragment;
}

/** A member's employment, and what else the company keeps of its people. */
export const UserProfileCompanyForm = ({ companyId, membership }: UserProfileCompanyFormProps) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.company.form" });
  const { data, error, refetch } = useCompanyCustomFieldsQuery({ variables: { companyId } });
  // Undefined while the query runs, after it failed without data, or when it finds no company.
  // Like an empty list, this shows no custom fields.
  const customFields = data?.company?.customFields;
  const { form, save } = useUserProfileCompanyForm(companyId, membership, customFields);

  // Ties a field's name to its label: contract is labelled by fields.contract.label.
  const text = (name: string) => ({ name, label: t(`fields.${name}.label`) });
  // The two date pickers start at the same lower bound that the schema checks, so a day they offer
  // isn't refused as too early. A custom field is named by its path in the form's values: key
  // badge becomes customFields.badge, which matches the nested object in the schema. INTEGER
  // fields get a number input and the others a text field, in line with the values that the schema
  // accepts for each type.
  return (
    <Form form={form} onValid={save} className="flex max-w-4xl flex-col gap-5">
      <UnsavedFormQuestion staysAfterSaving />
      <ProfileSection title={t("parts.employeeDetails")}>
        <div className="grid grid-cols-1 items-start gap-5 lg:grid-cols-2">
          <FormField {...text("joinedAt")}>
            <DatePicker minDate={birthdateDateBounds.min} />
          </FormField>
          <FormField {...text("leftAt")}>
            <DatePicker minDate={birthdateDateBounds.min} />
          </FormField>
          <FormField {...text("contract")}>
            <TextField placeholder={t("fields.contract.placeholder")} />
          </FormField>
          <FormField {...text("jobTitle")}>
            <TextField placeholder={t("fields.jobTitle.placeholder")} />
          </FormField>
          <FormField {...text("worksite")}>
            <TextField />
          </FormField>
        </div>
      </ProfileSection>
      {error && !data && (
        <ProfileSection title={t("parts.customFields")}>
          <QueryError size="small" onRetry={() => refetch()} />
        </ProfileSection>
      )}
      {customFields && customFields.length > 0 && (
        <ProfileSection title={t("parts.customFields")}>
          <div className="grid grid-cols-1 items-start gap-5 lg:grid-cols-2">
            {customFields.map(({ key, label, type }) => (
              <FormField key={key} name={`customFields.${key}`} label={label}>
                {type === "INTEGER" ? <NumberInput /> : <TextField />}
              </FormField>
            ))}
          </div>
        </ProfileSection>
      )}
      <ProfileActions cancel={t("actions.cancel.label")} save={t("actions.submit.label")} />
    </Form>
  );
};
