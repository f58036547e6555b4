import { validationError } from "../errors";
import type { AddressRecord } from "./records";

export interface AddressInput {
  address1?: string | null;
  address2?: string | null;
  zip?: string | null;
  city?: string | null;
  country?: string | null;
}

/** A complete address from what a person typed, over the one they had. */
export const toAddress = (
  id: string,
  input: AddressInput,
  before: AddressRecord | null,
): AddressRecord => {
  const read = (field: keyof AddressInput) =>
    (input[field] === undefined ? before?.[field] : input[field])?.trim() ?? "";
  const required = (field: keyof AddressInput) => {
    const text = read(field);
    if (!text) throw validationError({ [field]: "isNotEmpty" });
    return text;
  };
  const address = {
    address1: required("address1"),
    address2: read("address2") || null,
    zip: required("zip"),
    city: required("city"),
    country: required("country"),
  };
  return {
    __typename: "Address",
    id,
    province: null,
    formattedAddress: [
      address.address1,
      address.address2,
      `${address.zip} ${address.city}`,
      address.country,
    ]
      .filter(Boolean)
      .join(", "),
    ...address,
  };
};
