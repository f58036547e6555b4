import { useTranslation } from "react-i18next";
import { errorText } from "../../../core/errors/errorText";
import { toast } from "../../../core/notices/toasts";
import { holdValues } from "../../../ui/forms/holdValues";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  useUpdateUserMutation,
  type CompanyMembershipUserInfosFragment,
} from "../user-detail-layout/UserDetailLayout.generated";
import type { CompanyCustomFieldsDataFragment } from "./CompanyDataTab.generated";
import {
  readCustomFields,
  userProfileCompanySchema,
  type UserProfileCompany,
} from "./userProfileCompanySchema";

/** The form of a member's employment, and how it is saved. */
export const useUserProfileCompanyForm = (
  membership: CompanyMembershipUserInfosFragment,
  /** Undefined while nobody knows them: their values then stay as they are. */
  customFields: readonly CompanyCustomFieldsDataFragment[] | undefined,
) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.company.form" });
  const [update] = useUpdateUserMutation();
  const { id, joinedAt, leftAt, contract, jobTitle, worksite } = membership;
  const form = useSchemaForm<UserProfileCompany, unknown, UserProfileCompany>({
    validationSchema: userProfileCompanySchema(customFields ?? []),
    mode: "onSubmit",
    defaultValues: {
      joinedAt,
      leftAt,
      contract: contract ?? undefined,
      jobTitle: jobTitle ?? undefined,
      worksite: worksite ?? undefined,
      customFields: readCustomFields(membership.customFields),
    },
  });

  const save = async (values: UserProfileCompany) => {
    const { customFields: metadata, ...employment } = values;
    const showError = (reason: string) => toast.error(`${t("actions.submit.error")}${reason}`);
    const takeSaved = holdValues(form);
    try {
      // Without the role: another administrator may have changed it since this page was loaded.
      const input = { ...employment, ...(customFields && { metadata }) };
      const { data } = await update({ variables: { companyMembershipId: id, input } });
      if (!data?.companyMembershipUpdate) return showError("");
      // Fields that nobody knew yet are not among the values.
      takeSaved(
        customFields ? values : { ...values, customFields: form.getValues("customFields") },
      );
      toast.success(t("actions.submit.success"));
    } catch (error) {
      showError(`: ${errorText(error)}`);
    }
  };

  return { form, save };
};
