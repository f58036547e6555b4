/*
 * Checks a person's birth date, nationality and billing address before they go to the payment
 * provider. All refused fields are reported in a single error, so they can be corrected together.
 */
import { ApiError } from "../errors";
import type { UserRecord } from "../people/records";

const youngest = 16;

/** Refuses people whom the payment provider can't take, naming its own fields. */
export const checkProviderData = (
  { birthdate, nationality, billingAddress }: UserRecord,
  now: Date,
): void => {
  // Works on a copy, because setUTCFullYear changes the date it is called on. With now at
  // 2026-03-10, a birth date of 2010-03-10 passes and 2010-03-11 is refused.
  const latest = new Date(now);
  latest.setUTCFullYear(latest.getUTCFullYear() - youngest);
  const refused = Object.entries({
    Birthday: !birthdate || new Date(birthdate) > latest,
    Nationality: !nationality,
    "OwnerAddress.AddressLine1": !billingAddress?.address1,
    "OwnerAddress.City": !billingAddress?.city,
    PostalCode: !billingAddress?.zip,
    CountryOfResidence: !billingAddress?.country,
  }).filter(([, isRefused]) => isRefused);
  if (refused.length)
    throw new ApiError("mangopay/param-error", "The payment provider refuses this person's data", {
      errors: Object.fromEntries(refused.map(([field]) => [field, `${field} is refused`])),
    });
};
