import type { CompanyMembershipUpdateInput } from "../../../core/graphql/types.generated";
import { isCountryCode } from "../../../features/account/payment-provider-personal-data/countryCodes";
import type { CompanyMembershipUserInfosFragment } from "../user-detail-layout/UserDetailLayout.generated";
import type { SingleUpsertUserAddressDetailFragment } from "./UserProfileInfosForm.generated";
import type { AddressValues, UserProfileInfos } from "./userProfileInfosSchema";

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

/** One character is no address yet: what is stored then stays. */
const toAddressInput = ({ country, ...address }: AddressValues) =>
  address.address1.trim().length > 1
    ? { ...address, ...(isCountryCode(country) && { country }) }
    : undefined;

/** An emptied phone or second address is cleared; an emptied day or nationality stays as it was. */
export const toMembershipInput = ({
  role,
  contactEmail,
  phone,
  birthdate,
  nationality,
  billingAddress,
  shippingAddress,
  ...names
}: UserProfileInfos): CompanyMembershipUpdateInput => {
  const billing = toAddressInput(billingAddress);
  const shipping = shippingAddress && toAddressInput(shippingAddress);
  return {
    role,
    user: {
      update: {
        ...names,
        contactEmail: contactEmail || null,
        phone: phone || null,
        ...(birthdate && { birthdate }),
        ...(nationality && { nationality }),
        ...(billing && { billingAddress: billing }),
        ...(shipping !== undefined && { shippingAddress: shipping }),
      },
    },
  };
};
