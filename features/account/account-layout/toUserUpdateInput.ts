/*
 * Turns the form's values into the input of the update, cut down to the changed fields, or into
 * undefined when nothing changed.
 */
import { toDate } from "../../../core/dates/dates";
import type { UserUpdateInput } from "../../../core/graphql/types.generated";
import { onlyChanged } from "../../../ui/forms/onlyChanged";
import type { PersonalInformation } from "./personalInformationSchema";

/** What a save sends, if anything. */
export const toUserUpdateInput = async (
  { email: _shownOnly, contactEmail, birthDate, phone, ...others }: PersonalInformation,
  changed: Partial<PersonalInformation>,
): Promise<UserUpdateInput | undefined> => {
  // Called only for a changed number that isn't empty, so other saves don't load the numbering
  // plans.
  const readPhone = async () =>
    (await import("../../../ui/forms/phoneNumbers")).toInternationalNumber(phone, "FR");
  // The form says `birthDate` and the input `birthdate`, so a change is entered under the second
  // name too, or it would be lost.
  return onlyChanged(
    {
      ...others,
      contactEmail: contactEmail?.trim() || null,
      birthdate: birthDate ? toDate(birthDate) : null,
      phone: "phone" in changed && phone ? await readPhone() : null,
    },
    { ...changed, ...("birthDate" in changed && { birthdate: birthDate }) },
  );
};
