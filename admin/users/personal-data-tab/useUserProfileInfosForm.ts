/*
 * Builds the form for a member's data and the function that saves it. The membership is turned
 * into form values once, and these serve as default values and as the baseline for the schema. On
 * saving, the values pass through a correction step that can read the member anew, then become an
 * input holding just the changed parts, and the server's answer becomes the next baseline. Errors
 * end either on a field or in a toast.
 */
import { useApolloClient } from "@apollo/client/react";
import i18next from "i18next";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { errorText } from "../../../core/errors/errorText";
import { matchApiError } from "../../../core/errors/matchApiError";
import { toast } from "../../../core/notices/toasts";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useRefreshFrame } from "../../../frame/session/useRefreshFrame";
import { holdValues } from "../../../ui/forms/holdValues";
import { useCorrection } from "../../../ui/forms/useCorrection";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { readMember } from "../user-detail-layout/readMember";
import {
  useUpdateUserMutation,
  type CompanyMembershipUserInfosFragment,
} from "../user-detail-layout/UserDetailLayout.generated";
import { toMembershipInput, toUserProfileInfos } from "./userProfileInfos";
import { userProfileInfosSchema, type UserProfileInfos } from "./userProfileInfosSchema";

/** The form of a member's personal data, and how it is saved. */
export const useUserProfileInfosForm = (membership: CompanyMembershipUserInfosFragment) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.infos.form" });
  // A second translator rooted at the fields, because the schema asks for keys such as
  // `firstName.errors.required` without any prefix.
  const { t: field } = useTranslation("users", {
    keyPrefix: "userProfile.sections.infos.form.fields",
  });
  const client = useApolloClient();
  const { id: companyId } = useSelectedCompany();
  const [update] = useUpdateUserMutation();
  const refreshFrame = useRefreshFrame();
  // The initializer runs on the first render only, so a later `membership` prop doesn't replace
  // the baseline. It moves on through `setStored` after a save. The schema depends on it: a
  // birthdate saved a moment ago counts as known from then on and can't be emptied any more.
  const [stored, setStored] = useState(() => toUserProfileInfos(membership));
  const form = useSchemaForm({
    validationSchema: userProfileInfosSchema(field, stored),
    mode: "onSubmit",
    defaultValues: stored,
  });
  // Reads the member afresh and hands back just the two addresses, in the same shape as the form's
  // values. An address is sent whole, so its untouched parts would otherwise carry what was loaded
  // earlier. Undefined means that the member wasn't found.
  const correct = useCorrection(form, async () => {
    const member = await readMember(client, { userId: membership.user.id, companyId });
    if (!member) return undefined;
    const { billingAddress, shippingAddress } = toUserProfileInfos(member.companyMembership);
    return { billingAddress, shippingAddress };
  });

  const save = async (values: UserProfileInfos, changed: Partial<UserProfileInfos>) => {
    // Returns a function instead of setting the error at once: the table of handlers below is
    // built in full for each error, and only the matching entry may touch the email field.
    const refuse = (message: string) => () =>
      form.setError("email", { message }, { shouldFocus: true });
    const tellFailure = () => toast.error(t("actions.submit.error"));
    // Has to come before the first `await`, while the form still stands as it was submitted. The
    // function it returns gets the saved values once the server has answered.
    const takeSaved = holdValues(form);
    try {
      // With nothing changed no request is sent, and the success toast is shown all the same.
      if (Object.keys(changed).length) {
        const correction = await correct(values, changed);
        // Without a correction the save ends here: nothing is sent and neither toast appears.
        if (!correction) return undefined;
        const input = toMembershipInput(correction, changed);
        const { data } = await update({ variables: { companyMembershipId: membership.id, input } });
        // An answer without a payload counts as a failure. Baseline and form are left alone, so
        // the entries can be submitted again.
        if (!data?.companyMembershipUpdate) return tellFailure();
        const saved = toUserProfileInfos(data.companyMembershipUpdate.companyMembership);
        takeSaved(saved);
        setStored(saved);
        // The heading names them too.
        refreshFrame();
      }
      return toast.success(t("actions.submit.success"));
    } catch (error) {
      matchApiError(error, {
        "auth/email-already-exists": refuse(t("fields.email.errors.used")),
        "auth/email-already-exists-in-company": refuse(t("fields.email.errors.usedCompany")),
        "company-membership/is-viewer": () => toast.error(errorText(error)),
        "validation-error": (details) => {
          tellFailure();
          // `Object()` turns null and undefined into an empty object, so `in` can't throw when the
          // details or their `fields` are absent. The toast has been shown by then; a birthdate
          // named there gets its message on the field as well.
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
