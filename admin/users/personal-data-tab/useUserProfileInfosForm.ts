import i18next from "i18next";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { errorText } from "../../../core/errors/errorText";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import { holdValues } from "../../../ui/forms/holdValues";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import {
  useUpdateUserMutation,
  type CompanyMembershipUserInfosFragment,
} from "../user-detail-layout/UserDetailLayout.generated";
import { toMembershipInput, toUserProfileInfos } from "./userProfileInfos";
import { userProfileInfosSchema, type UserProfileInfos } from "./userProfileInfosSchema";

/** The form of a member's personal data, and how it is saved. */
export const useUserProfileInfosForm = (membership: CompanyMembershipUserInfosFragment) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.infos.form" });
  const { t: field } = useTranslation("users", {
    keyPrefix: "userProfile.sections.infos.form.fields",
  });
  const [update] = useUpdateUserMutation();
  const refreshFrame = useRefreshFrame();
  const [stored, setStored] = useState(() => toUserProfileInfos(membership));
  const form = useSchemaForm({
    validationSchema: userProfileInfosSchema(field, stored),
    mode: "onSubmit",
    defaultValues: stored,
  });

  const save = async (values: UserProfileInfos, changed: Partial<UserProfileInfos>) => {
    const refuse = (message: string) => () =>
      form.setError("email", { message }, { shouldFocus: true });
    const tellFailure = () => toast.error(t("actions.submit.error"));
    const takeSaved = holdValues(form);
    const input = toMembershipInput(values, changed);
    try {
      if (input) {
        const { data } = await update({ variables: { companyMembershipId: membership.id, input } });
        if (!data?.companyMembershipUpdate) return tellFailure();
        const saved = toUserProfileInfos(data.companyMembershipUpdate.companyMembership);
        takeSaved(saved);
        setStored(saved);
        // The heading names them too.
        refreshFrame();
      }
      toast.success(t("actions.submit.success"));
    } catch (error) {
      matchApiError(error, {
        "auth/email-already-exists": refuse(t("fields.email.errors.used")),
        "auth/email-already-exists-in-company": refuse(t("fields.email.errors.usedCompany")),
        "company-membership/is-viewer": () => toast.error(errorText(error)),
        "validation-error": (details) => {
          tellFailure();
          if ("birthdate" in Object(Object(details).fields))
            form.setError(
              "birthdate",
              { message: i18next.t("forms:errors.invalid") },
              { shouldFocus: true },
            );
        },
        default: tellFailure,
      });
    }
  };

  return { form, save };
};
