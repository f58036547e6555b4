import { toDate } from "../../../core/dates/dates";
import type { UserUpdateInput } from "../../../core/graphql/types.generated";
import type { PersonalInformation } from "./personalInformationSchema";

/** What a save sends: some fields only when the person has changed them. */
export const toUserUpdateInput = async (
  { firstName, lastName, contactEmail, ...values }: PersonalInformation,
  changed: Partial<PersonalInformation>,
): Promise<UserUpdateInput> => {
  const { birthDate, nationality, phone } = values;
  const readPhone = async () =>
    (await import("../../../ui/forms/phoneNumbers")).toInternationalNumber(phone, "FR");
  return {
    firstName,
    lastName,
    contactEmail: contactEmail?.trim() || null,
    ...("birthDate" in changed && { birthdate: birthDate ? toDate(birthDate) : null }),
    ...("nationality" in changed && nationality && { nationality }),
    ...("phone" in changed && { phone: phone ? await readPhone() : null }),
  };
};
