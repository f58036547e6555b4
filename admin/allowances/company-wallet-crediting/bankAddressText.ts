/*
 * Joins the parts of a bank's address with commas, keeping street parts together and postcode with
 * city.
 */
import type { SubventionTransferSummaryFragment } from "./CompanyWalletCrediting.generated";

type BankAddress = NonNullable<SubventionTransferSummaryFragment["bankAccountAddress"]>;

/**
 * Drops null and empty parts before joining, so zip "75001" without a city gives "75001" with no
 * stray space, and two missing parts give "".
 */
const words = (...parts: (string | null)[]) => parts.filter(Boolean).join(" ");

/** On one line, without the parts that are missing. */
export const bankAddressText = ({ address1, address2, zip, city, country }: BankAddress): string =>
  [words(address1, address2), words(zip, city), country].filter(Boolean).join(", ");
