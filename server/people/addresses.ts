import { validationError } from "../errors";
import type { AddressRecord } from "./records";

export interface AddressInput {
  address1?: string | null;
  zip?: string | null;
  city?: string | null;
  country?: string | null;
}

type AddressParts = Pick<AddressRecord, "address1" | "address2" | "city" | "country" | "zip">;

export const addressOf = (id: string, parts: AddressParts): AddressRecord => ({
  __typename: "Address",
  id,
  province: null,
  formattedAddress: [
    parts.address1,
    parts.address2,
    `${parts.zip} ${parts.city}`.trim(),
    parts.country,
  ]
    .filter(Boolean)
    .join(", "),
  ...parts,
});

/** A complete address from what a person typed. */
export const toAddress = (id: string, input: AddressInput): AddressRecord => {
  const required = (field: keyof AddressInput) => {
    const text = input[field]?.trim();
    if (!text) throw validationError({ [field]: "isNotEmpty" });
    return text;
  };
  return addressOf(id, {
    address1: required("address1"),
    address2: null,
    zip: required("zip"),
    city: required("city"),
    country: required("country"),
  });
};
