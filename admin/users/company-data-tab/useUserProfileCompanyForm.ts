/*
 * Holds the employment form's values and saves what was changed in them. The values are built from
 * the last saved membership and the company's custom fields, and rebuilt when those fields arrive
 * after the first render. On saving, the member is read again for the custom fields, the changed
 * fields are sent, and the answer becomes the new saved state. Failures end in an error toast and
 * leave that state as it was.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { tellFailure } from "../../../core/errors/tellFailure";
import { toast } from "../../../core/notices/toasts";
import { holdValues } from "../../../ui/forms/holdValues";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { readMember } from "../user-detail-layout/readMember";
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

/**
 * Gives the initial values, the reread member and the saved answer one shape, so they can stand in
 * for each other. Missing texts become empty strings for the inputs, while missing dates stay
 * null. Without field definitions, customFields is an empty object.
 */
const toValues = (
  membership: CompanyMembershipUserInfosFragment,
  customFields: readonly CompanyCustomFieldsDataFragment[] = [],
): UserProfileCompany => ({
  joinedAt: membership.joinedAt,
  leftAt: membership.leftAt,
  contract: membership.contract ?? "",
  jobTitle: membership.jobTitle ?? "",
  worksite: membership.worksite ?? "",
  customFields: readCustomFields(membership.customFields, customFields),
});

/** The form of a member's employment, and how it is saved. */
export const useUserProfileCompanyForm = (
  companyId: string,
  membership: CompanyMembershipUserInfosFragment,
  /** Undefined while nobody knows them. */
  customFields: readonly CompanyCustomFieldsDataFragment[] | undefined,
) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.company.form" });
  const client = useApolloClient();
  const [update] = useUpdateUserMutation();
  // Starts as the prop and is then replaced by the answer to each save, since useState takes its
  // argument on the first render alone.
  const [stored, setStored] = useState(membership);
  const values = toValues(stored, customFields);
  const form = useSchemaForm<UserProfileCompany, unknown, UserProfileCompany>({
    validationSchema: userProfileCompanySchema(customFields ?? []),
    mode: "onSubmit",
    defaultValues: values,
    // The company's own fields may come later.
    values,
  });
  // Rereads just the custom fields: they are sent together as one metadata value, whereas
  // employment fields are sent singly when changed. If no member is found, that empty result is
  // passed on instead.
  const correct = useCorrection(form, async () => {
    const member = await readMember(client, { userId: membership.user.id, companyId });
    return (
      member && { customFields: toValues(member.companyMembership, customFields).customFields }
    );
  });

  const save = async (written: UserProfileCompany, changed: Partial<UserProfileCompany>) => {
    // Called before the first await, while the form still holds what was submitted.
    const takeSaved = holdValues(form);
    try {
      // Without changes no request is made, yet the success toast still appears.
      if (Object.keys(changed).length) {
        const correction = await correct(written, changed);
        // No correction ends the save quietly, with no request and no toast from here.
        if (!correction) return undefined;
        // The changed custom fields serve only as a sign that metadata must be sent; its content
        // comes from the correction. A new job title plus one changed custom field gives an input
        // of jobTitle and the whole metadata.
        const { customFields: hasNewFields, ...employment } = changed;
        const input = {
          ...employment,
          ...(hasNewFields && { metadata: correction.customFields }),
        };
        const { data } = await update({
          variables: { companyMembershipId: membership.id, input },
        });
        // An answer without an update counts as a failure although nothing was thrown, and the
        // form keeps its unsaved values.
        if (!data?.companyMembershipUpdate) return toast.error(t("actions.submit.error"));
        const saved = data.companyMembershipUpdate.companyMembership;
        // The form and the stored membership take the same answer, so the values of the next
        // render agree with what was saved instead of returning to the old ones.
        takeSaved(toValues(saved, customFields));
        setStored(saved);
      }
      return toast.success(t("actions.submit.success"));
    } catch (error) {
      return tellFailure(t("actions.submit.error"), error);
    }
  };

  return { form, save };
};
