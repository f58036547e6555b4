import { toDate } from "../../../core/dates/dates";
import {
  CountryCode,
  SorewardsUserGender,
  type SorewardsUserCreateInput,
} from "../../../core/graphql/types.generated";
import { toE164 } from "./mobileNumbers";
import type { SorewardsOnboardingModalQuery } from "./PartnerSmartCard.generated";
import type {
  SorewardsOnboardingInput,
  SorewardsOnboardingValues,
} from "./sorewardsOnboardingSchema";

type Viewer = NonNullable<SorewardsOnboardingModalQuery["viewer"]>;

/** What is known already, for the person to check. */
export const toOnboardingValues = ({
  email,
  firstName,
  lastName,
  phone,
  billingAddress,
}: Viewer): Partial<SorewardsOnboardingInput> => ({
  email,
  firstName,
  lastName,
  mobilePhoneNumber: toE164(phone ?? ""),
  address1: billingAddress?.address1 ?? "",
  city: billingAddress?.city ?? "",
  zip: billingAddress?.zip ?? "",
  country: billingAddress?.country ?? CountryCode.Fr,
});

const genders = { male: SorewardsUserGender.Male, female: SorewardsUserGender.Female };

export const toSorewardsUser = ({
  civility,
  email,
  birthDate,
  mobilePhoneNumber,
  ...others
}: SorewardsOnboardingValues): SorewardsUserCreateInput => ({
  ...others,
  ...(civility && { gender: genders[civility] }),
  username: email,
  birthDate: toDate(birthDate),
  phoneNumber: mobilePhoneNumber,
  tos: true,
});
