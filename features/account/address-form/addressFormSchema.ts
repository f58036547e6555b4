/*
 * Holds the rules of the address form and the way from a stored user to its values. A stored
 * address may lack any part, the form works with plain strings, and a validated address has all
 * four parts filled.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import type { CountryCode } from "../../../core/graphql/types.generated";
import { isCountryCode } from "../../../core/places/countryCodes";
import type { PersonnalAddressFormUserFragment } from "./AddressForm.generated";

type AddressName = "billingAddress" | "shippingAddress";

/** No shipping address means that the billing one serves for it. */
export const addressFormSchema = (t: TFunction<"user", "forms.personnalAddress">) => {
  const address = (name: AddressName) => {
    const error = (field: string) => t(`fields.${name}.${field}.errors.required`);
    // Trimmed before the length is checked, so blanks alone count as missing.
    const text = (field: string) =>
      z.string(error(field)).check(z.trim(), z.minLength(1, error(field)));
    // The country is any string going in, as an unchosen one is "", and a `CountryCode` coming
    // out.
    return z.object({
      address1: text("address1"),
      zip: text("zip"),
      city: text("city"),
      country: z.custom<CountryCode, string>(isCountryCode, error("country")),
    });
  };
  return z.object({
    billingAddress: address("billingAddress"),
    shippingAddress: z.nullable(address("shippingAddress")),
  });
};

export type AddressFormValues = z.infer<ReturnType<typeof addressFormSchema>>;

type StoredAddress = Partial<Record<"address1" | "city" | "country" | "zip", string | null>>;

/** An address as the form's fields take it; without one they are empty. */
export const toAddressValues = (stored?: StoredAddress | null) => ({
  address1: stored?.address1 ?? "",
  zip: stored?.zip ?? "",
  city: stored?.city ?? "",
  country: stored?.country ?? "",
});

/**
 * Only an explicit false brings the shipping address into the form. A missing flag counts as the
 * same address, and a stored shipping address is then left out.
 */
export const toAddressFormValues = (user: PersonnalAddressFormUserFragment) => ({
  billingAddress: toAddressValues(user.billingAddress),
  shippingAddress:
    (user.isShippingSameAsBillingAddress ?? true) ? null : toAddressValues(user.shippingAddress),
});
