import type { Entity } from "../collection";
import type { AddressRecord } from "../people/records";

interface Personal extends Entity {
  companyId: string | null;
  userId: string;
}

/** A person's account at the payment provider. */
export interface MangopayUserRecord extends Personal {
  __typename: "MangopayUser";
  kycStatus: "INVALID" | "NONE" | "PENDING" | "REPEALED" | "UNKNOWN" | "VALIDATED";
}

export interface MangopayBankAccountRecord extends Personal {
  __typename: "MangopayBankAccount";
  active: boolean;
  ownerName: string;
  IBAN: string;
}

/** That papers were handed to the payment provider: nobody here keeps the papers themselves. */
export interface MangopayKycDocumentRecord extends Personal {
  __typename: "MangopayKycDocument";
  status: "PENDING" | "REFUSED" | "VALIDATED";
  createdAt: string;
  errors: { message: string }[];
}

/** A transfer to a company's wallet that was announced. Amount in cents. */
export interface PayInRecord extends Entity {
  __typename: "MangopayBankwireDirectPayIn";
  companyId: string;
  status: "CREATED" | "FAILED" | "SUCCEEDED";
  declaredDebitedFundsAmount: number;
  wireReference: string;
  bankAccountOwnerName: string;
  bankAccountIBAN: string;
  bankAccountBIC: string;
  bankAccountAddress: AddressRecord;
  createdAt: string;
  updatedAt: string;
}

/** An account that a company with its own treasury pays a person on. */
export interface TreasuryUserIbanRecord extends Personal {
  __typename: "TreasuryUserIban";
  ownerName: string;
  iban: string;
  label: string | null;
}

/** A person's account at the payment card's partner. */
export interface SorewardsUserRecord extends Personal {
  __typename: "SorewardsUser";
  onboardingCompleted: boolean;
}

/** A way into the partner's platform; its id is the secret of its address. */
export interface CardLoginRecord extends Personal {
  __typename: "CardLogin";
  expiresAt: string;
  language: "en" | "fr";
}
