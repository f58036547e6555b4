/*
 * Checks the rules for personal data and what a save makes of them, without a form or a server.
 * The schema gets a few changes at a time on an otherwise valid person; `toUserUpdateInput` gets
 * full values together with the fields counted as changed.
 */
import { expect, test } from "vitest";
import { addDays, formatIsoDate, subtractYears } from "../../../core/dates/dates";
import { personalInformationSchema } from "./personalInformationSchema";
import { toUserUpdateInput } from "./toUserUpdateInput";

const camille = {
  firstName: "Camille",
  lastName: "Rousseau",
  birthDate: "",
  nationality: "",
  email: "camille@plenvo.example",
  contactEmail: null as string | null,
  phone: "",
};
/**
 * The latest birth date allowed: sixteen today passes, one day younger fails. It is computed from
 * the current day so that the cases don't age.
 */
const birthday = subtractYears(new Date(), 16);

test.each<[changes: Partial<typeof camille>, wrong?: string, isMandatory?: boolean]>([
  [{ birthDate: formatIsoDate(birthday), phone: "+32 470 12 34 56" }],
  [{ birthDate: formatIsoDate(addDays(birthday, 1)) }, "birthDate.errors.minimumAgeRequired"],
  [{ firstName: " " }, "firstName.errors.required"],
  [{ phone: "06 12" }, "phone.errors.format"],
  [{ contactEmail: "" }],
  [{ contactEmail: " c@d.example " }, undefined, true],
  [{ contactEmail: "  " }, "contactEmail.errors.invalidEmail"],
  [{ contactEmail: "" }, "contactEmail.errors.invalidEmail", true],
  [{ contactEmail: null }, "contactEmail.errors.required", true],
])("%j: %s", async (changes, wrong, isMandatory = false) => {
  // The translate function gives back its key, so messages can be compared as keys.
  const schema = personalInformationSchema(((key: string) => key) as never, isMandatory);
  const { error } = await schema.safeParseAsync({ ...camille, ...changes });
  // Without `wrong` both sides are undefined. With it exactly one message is expected, so a second
  // complaint about the same value fails the case.
  expect(error?.issues.map(({ message }) => message)).toEqual(wrong && [`fields.${wrong}`]);
});

test("a save sends the changed fields alone, the phone for the whole world", async () => {
  const values = { ...camille, contactEmail: " c@d.example ", phone: "06 12 34 56 78" };
  expect(await toUserUpdateInput(values, { phone: values.phone })).toEqual({
    phone: "+33612345678",
  });
  expect(await toUserUpdateInput(values, { contactEmail: values.contactEmail })).toEqual({
    contactEmail: "c@d.example",
  });
  // Emptied fields are sent as null, which tells them from untouched ones: those are left out.
  expect(await toUserUpdateInput(camille, { phone: "", birthDate: "" })).toEqual({
    phone: null,
    birthdate: null,
  });
  expect(await toUserUpdateInput(camille, {})).toBeUndefined();
  // Also what the form doesn't ask for yet.
  const names = { firstName: "Camilla", nickname: "Cam" };
  expect(await toUserUpdateInput({ ...camille, ...names }, names)).toEqual(names);
});
