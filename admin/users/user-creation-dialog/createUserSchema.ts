/*
 * Holds the rules of the creation form, its value type and its blank starting values. The type is
 * inferred from the schema, so the three change together.
 */
import type { TFunction } from "i18next";
import * as z from "zod/mini";
import { CompanyMembershipRole } from "../../../core/graphql/types.generated";
import { dayWithin } from "../../../ui/forms/inputs/dates/dayWithin";

const day = z.string().check(dayWithin());

/**
 * Trimming comes before the length check, so a name of spaces alone becomes "" and is refused. For
 * the email, abort stops at the required message; an empty field would otherwise be told it is
 * invalid as well.
 */
export const createUserSchema = (t: TFunction<"users", "createUserDialog.fields">) =>
  z.object({
    firstName: z.string().check(z.trim(), z.minLength(1, t("firstName.errors.required"))),
    lastName: z.string().check(z.trim(), z.minLength(1, t("lastName.errors.required"))),
    email: z
      .string()
      .check(
        z.trim(),
        z.minLength(1, { error: t("email.errors.required"), abort: true }),
        z.email(t("email.errors.invalid")),
      ),
    role: z.enum(CompanyMembershipRole),
    joinedAt: day,
    leftAt: day,
    contract: z.string(),
    worksite: z.string(),
    keepOpenToCreateAnotherUser: z.boolean(),
  });

export type CreateUserFormValues = z.infer<ReturnType<typeof createUserSchema>>;

/**
 * Typed by the schema: a field added there must get a starting value here before the code
 * compiles.
 */
export const emptyUser: CreateUserFormValues = {
  firstName: "",
  lastName: "",
  email: "",
  role: "MEMBER",
  joinedAt: "",
  leftAt: "",
  contract: "",
  worksite: "",
  keepOpenToCreateAnotherUser: false,
};
