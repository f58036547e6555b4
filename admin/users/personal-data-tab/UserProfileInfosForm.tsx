/*
 * Draws the whole personal data form of one member and leaves validation and saving to
 * `useUserProfileInfosForm`. The membership goes into that hook, which returns the form object and
 * the `save` that runs on valid values. The shipping address has two states that steer the layout:
 * null when it follows the billing address, an object when it has fields of its own. The checkbox
 * switches between the two, and the second address block appears only for an object.
 */
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { birthdateDateBounds } from "../../../features/account/personal-data/birthdateBounds";
import { useNationalityOptions } from "../../../features/account/personal-data/usePlaceOptions";
import { Form } from "../../../ui/forms/Form";
import { FormField } from "../../../ui/forms/FormField";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { TextField } from "../../../ui/forms/TextField";
import { UnsavedFormQuestion } from "../../../ui/forms/UnsavedFormQuestion";
import { ProfileActions, ProfileSection } from "../user-detail-layout/ProfileForm";
import type { CompanyMembershipUserInfosFragment } from "../user-detail-layout/UserDetailLayout.generated";
import { AddressFields } from "./AddressFields";
import { RoleField } from "./RoleField";
import { toAddressValues } from "./userProfileInfos";
import { useUserProfileInfosForm } from "./useUserProfileInfosForm";

interface UserProfileInfosFormProps {
  membership: CompanyMembershipUserInfosFragment;
}

/** A member's identity, role and addresses. */
export const UserProfileInfosForm = ({ membership }: UserProfileInfosFormProps) => {
  const { t } = useTranslation("users", { keyPrefix: "userProfile.sections.infos.form" });
  const nationalities = useNationalityOptions();
  // The form is created here and passed to `Form` below, so the hooks of this component stand
  // outside whatever context `Form` provides. That is why `useWatch` is given `form.control`
  // explicitly.
  const { form, save } = useUserProfileInfosForm(membership);
  // The test is for null and not for content: an address of four empty strings still counts as an
  // own one, which keeps the block open while it is being filled in.
  const hasOwnShipping = useWatch({ control: form.control, name: "shippingAddress" }) !== null;
  // Switching on starts from four empty strings, even if the member had a shipping address before,
  // and switching off drops what was typed. `shouldDirty` marks the field as changed, since
  // setting a value from code doesn't do so by itself.
  const toggleShipping = (isOwn: boolean) =>
    form.setValue("shippingAddress", isOwn ? toAddressValues(null) : null, { shouldDirty: true });

  // Gives the name and label that a `FormField` needs from one word: `text("phone")` yields the
  // name `phone` and the text at `fields.phone.label`. The word must therefore be both a key of
  // the form's values and a key in the translations.
  const text = (name: string) => ({ name, label: t(`fields.${name}.label`) });
  return (
    <Form form={form} onValid={save} className="flex max-w-4xl flex-col gap-5">
      <UnsavedFormQuestion staysAfterSaving />
      <ProfileSection title={t("parts.userProfile")}>
        <div className="grid grid-cols-1 items-start gap-5 lg:grid-cols-2">
          <FormField {...text("firstName")} required>
            <TextField autoComplete="off" />
          </FormField>
          <FormField {...text("lastName")} required>
            <TextField autoComplete="off" />
          </FormField>
          <FormField {...text("email")} required>
            <TextField type="email" autoComplete="off" />
          </FormField>
          <FormField {...text("contactEmail")}>
            <TextField type="email" autoComplete="off" />
          </FormField>
          <RoleField />
          <FormField {...text("birthdate")}>
            <DatePicker minDate={birthdateDateBounds.min} maxDate={birthdateDateBounds.max} />
          </FormField>
          <FormField {...text("nationality")}>
            <NativeSelect
              options={nationalities}
              placeholder={t("fields.nationality.placeholder")}
            />
          </FormField>
          <FormField {...text("phone")}>
            <TextField type="tel" autoComplete="off" />
          </FormField>
        </div>
      </ProfileSection>
      <ProfileSection title={t("parts.billingAddress")}>
        <AddressFields name="billingAddress" />
        <Checkbox
          label={t("fields.isShippingSameAsBillingAddress.label")}
          checked={hasOwnShipping}
          onCheckedChange={toggleShipping}
        />
        {hasOwnShipping && (
          <div className="flex flex-col gap-5 rounded-xl bg-neutral-lightest p-4 md:p-6">
            <h3 className="text-subtitle font-bold">{t("parts.shippingAddress")}</h3>
            <AddressFields name="shippingAddress" />
          </div>
        )}
      </ProfileSection>
      <ProfileActions cancel={t("actions.cancel.label")} save={t("actions.submit.label")} />
    </Form>
  );
};
