import type { Entity } from "../collection";

/** A person's account at the payment provider. */
export interface MangopayUserRecord extends Entity {
  __typename: "MangopayUser";
  companyId: string | null;
  userId: string;
  kycStatus: "INVALID" | "NONE" | "PENDING" | "REPEALED" | "UNKNOWN" | "VALIDATED";
}

export interface MangopayBankAccountRecord extends Entity {
  __typename: "MangopayBankAccount";
  companyId: string | null;
  userId: string;
  active: boolean;
  ownerName: string;
  IBAN: string;
}
