import type { CompanyMembershipUpdateInput } from "../../../core/graphql/types.generated";
import { isCountryCode } from "../../../core/places/countryCodes";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import type { CompanyMembershipUserInfosFragment } from "../user-detail-layout/UserDetailLayout.generated";
import type { SingleUpsertUserAddressDetailFragment } from "./UserProfileInfosForm.generated";
import {
  isAddressGiven,
  type AddressValues,
  type UserProfileInfos,
} from "./userProfileInfosSchema";

export const toAddressValues = (
  address: SingleUpsertUserAddressDetailFragment | null,
): AddressValues => ({
  address1: address?.address1 ?? "",
  zip: address?.zip ?? "",
  city: address?.city ?? "",
  country: address?.country ?? "",
});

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

const toAddressInput = ({ country, ...address }: AddressValues) =>
  isAddressGiven(address) ? { ...address, ...(isCountryCode(country) && { country }) } : undefined;

/**
 * Only what was changed here: the person may have corrected the rest since. An emptied phone or second
 * address is cleared; an emptied day or nationality stays as it was.
 */
export const toMembershipInput = (
  {
    role,
    contactEmail,
    phone,
    birthdate,
    nationality,
    billingAddress,
    shippingAddress,
    ...names
  }: UserProfileInfos,
  changed: Partial<UserProfileInfos>,
): CompanyMembershipUpdateInput => {
  const billing = toAddressInput(billingAddress);
  const shipping = shippingAddress && toAddressInput(shippingAddress);
  const user = {
    ...names,
    contactEmail: contactEmail || null,
    phone: phone || null,
    ...(birthdate && { birthdate }),
    ...(nationality && { nationality }),
    ...(billing && { billingAddress: billing }),
    ...(shipping !== undefined && { shippingAddress: shipping }),
  };
  const update = onlyChanged(user, changed);
  return {
    ...("role" in changed && { role }),
    ...(update && { user: { update } }),
  };
};
