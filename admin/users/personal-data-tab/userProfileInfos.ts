/*
 * Translates between the member as the API gives it and the values the form edits, in both
 * directions. On the way in, absent texts become empty strings; on the way out, an empty contact
 * email or phone becomes null again and unchanged keys are left out.
 */
import type { CompanyMembershipUpdateInput } from "../../../core/graphql/types.generated";
import { isCountryCode } from "../../../core/places/countryCodes";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import type { CompanyMembershipUserInfosFragment } from "../user-detail-layout/UserDetailLayout.generated";
import type { SingleUpsertUserAddressDetailFragment } from "./UserProfileInfosForm.generated";
import type { AddressValues, UserProfileInfos } from "./userProfileInfosSchema";

/**
 * A null address gives four empty strings, which is also how a new shipping address starts in the
 * form.
 */
export const toAddressValues = (
  address: SingleUpsertUserAddressDetailFragment | null,
): AddressValues => ({
  address1: address?.address1 ?? "",
  zip: address?.zip ?? "",
  city: address?.city ?? "",
  country: address?.country ?? "",
});

/**
 * A missing flag counts as "same as billing", so the shipping address is null unless the flag is
 * explicitly false. In that case a missing address still becomes an object of empty strings, and
 * the form shows its fields.
 */
export const toUserProfileInfos = ({
  role,
  user,
}: CompanyMembershipUserInfosFragment): UserProfileInfos => ({
  role,
  firstName: user.firstName,
  lastName: user.lastName,
  email: user.email,
  contactEmail: user.contactEmail ?? "",
  birthdate: user.birthdate,
  nationality: user.nationality ?? "",
  phone: user.phone ?? "",
  billingAddress: toAddressValues(user.billingAddress),
  shippingAddress:
    (user.isShippingSameAsBillingAddress ?? true) ? null : toAddressValues(user.shippingAddress),
});

/**
 * Leaves `country` out when it isn't a known code, the empty string of an unfilled select for
 * instance. The other parts go through as they are.
 */
const toAddressInput = ({ country, ...address }: AddressValues) => ({
  ...address,
  ...(isCountryCode(country) && { country }),
});

/** Only what was changed here, an address whole: the person may have corrected the rest since. */
export const toMembershipInput = (
  { role, contactEmail, phone, billingAddress, shippingAddress, ...others }: UserProfileInfos,
  changed: Partial<UserProfileInfos>,
): CompanyMembershipUpdateInput => {
  const user = {
    ...others,
    contactEmail: contactEmail || null,
    phone: phone || null,
    billingAddress: toAddressInput(billingAddress),
    shippingAddress: shippingAddress && toAddressInput(shippingAddress),
  };
  // Nothing is left to send for the user when only the role changed, as `role` was taken out of
  // the values above. The `user` key is then omitted, so `{ role: "ADMIN" }` stays just that.
  const update = onlyChanged(user, changed);
  return { ...("role" in changed && { role }), ...(update && { user: { update } }) };
};
