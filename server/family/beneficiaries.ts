/*
 * Lets employees declare, change and delete the members of their household. Each change first
 * passes onlySelf and the company's settings; a declaration is then tidied by readDeclaration and
 * judged by checkDeclaration before it is written. New and changed declarations wait as PENDING
 * until the company decides, and the company is mailed when a new wait begins. Files that a record
 * lets go are handed to eraseUnused after the record has changed.
 */
import { randomUUID } from "node:crypto";
import type {
  BeneficiaryCreateInput,
  BeneficiaryUpdateInput,
} from "../../core/graphql/types.generated";
import { onlySelf } from "../access/onlySelf";
import { forgetGrantee } from "../allowances/grantees";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import type { UserRecord } from "../people/records";
import { mailCompany } from "../people/mailCompany";
import { fold } from "../query/text";
import type { Resolvers } from "../resolvers";
import { brokenByFiles } from "./checkFiles";
import { eraseUnused } from "./eraseUnused";
import type { BeneficiaryRecord } from "./records";

/** Calendar days stay texts here. */
type Days<Input> = Omit<Input, "birthDate" | "unionDate"> & {
  birthDate: string;
  unionDate?: string | null;
};
type CreateInput = Days<BeneficiaryCreateInput>;
type UpdateInput = Days<BeneficiaryUpdateInput>;
/**
 * What the employee declares, as opposed to the verdict fields that waiting resets.
 */
type Declaration = Pick<
  BeneficiaryRecord,
  "birthDate" | "firstName" | "lastName" | "proofIds" | "relationship" | "unionDate"
>;

const earliestDay = "1900-01-01";
/** It is already tomorrow for the platform's people furthest east. */
const latestDay = (now: Date) =>
  new Date(now.getTime() + 14 * 3600 * 1000).toISOString().slice(0, 10);

/**
 * The relationship comes from the caller: from the input on creation, from the stored record on
 * update, so an update cannot turn a child into a partner. A union date is kept only for a
 * partner, and an empty one becomes null.
 */
const readDeclaration = (
  { birthDate, firstName, lastName, proofIds, unionDate }: UpdateInput,
  relationship: BeneficiaryRecord["relationship"],
): Declaration => ({
  birthDate,
  relationship,
  firstName: firstName.trim(),
  lastName: lastName.trim(),
  unionDate: (relationship === "PARTNER" && unionDate) || null,
  proofIds: [...proofIds],
});

/**
 * Two declarations are the same person when both folded names and the birth date match. The line
 * break keeps the parts apart, so "Ann" "Abel" does not equal "Anna" "Bel".
 */
const identityOf = ({ firstName, lastName, birthDate }: Declaration) =>
  [fold(firstName.trim()), fold(lastName.trim()), birthDate].join("\n");

const checkDeclaration = (
  { db, now }: Context,
  user: UserRecord,
  declaration: Declaration,
  id?: string,
): void => {
  const { birthDate, firstName, lastName, proofIds, relationship, unionDate } = declaration;
  // Comes first with an error of its own, so a declaration without files never reaches the field
  // errors below.
  if (proofIds.length === 0) throw new ApiError("beneficiary/proofs-required", "No proof is given");
  // Compares texts, which needs year, month and day in that order with leading zeros. The latest
  // day runs 14 hours ahead of UTC: at 09:00 UTC it is today, at 11:00 it is already tomorrow.
  const isDay = (day: string) => day >= earliestDay && day <= latestDay(now());
  // Gathers all broken fields into one error: a blank first name with a birth date too early gives
  // both firstName and birthDate. Fields that hold their rule are null and drop out.
  const broken = Object.entries({
    firstName: firstName.trim() ? null : "isNotEmpty",
    lastName: lastName.trim() ? null : "isNotEmpty",
    birthDate: isDay(birthDate) ? null : "isDate",
    unionDate: unionDate === null || isDay(unionDate) ? null : "isDate",
    proofIds: brokenByFiles(db, user.id, proofIds, "BENEFICIARY_PROOF"),
  }).flatMap(([field, rule]) => (rule ? [[field, rule]] : []));
  if (broken.length) throw validationError(Object.fromEntries(broken));

  // On an update the record itself is left out, or it would be its own duplicate. On creation
  // there is no id and all of the person's records are compared.
  const others = db.beneficiaries.where((other) => other.userId === user.id && other.id !== id);
  if (others.some((other) => identityOf(other) === identityOf(declaration)))
    throw new ApiError("beneficiary/duplicate-beneficiary", "This person is declared already");
  // A rejected partner does not stand in the way of a new one, though the same person declared
  // twice is refused whatever the status.
  const isPartner = (other: BeneficiaryRecord) =>
    other.relationship === "PARTNER" && other.status !== "REJECTED";
  if (relationship === "PARTNER" && others.some(isPartner))
    throw new ApiError("beneficiary/concurrent-partner", "There is a partner already");
};

/** What the company leaves to its employees. */
const checkAllowed = ({ company }: Context, relationship?: BeneficiaryRecord["relationship"]) => {
  // Without a company there are no settings and the answer is no. CHILD depends on
  // canUpdateChildren, any other relationship on canUpdatePartner. When no relationship is given,
  // one of the two rights is enough.
  const config = company?.featureConfig.beneficiary;
  const isAllowed = relationship
    ? config?.isEnabled &&
      (relationship === "CHILD" ? config.canUpdateChildren : config.canUpdatePartner)
    : config?.canUpdateChildren || config?.canUpdatePartner;
  if (!isAllowed)
    throw new ApiError("company/role-admin-required", "Only administrators change households");
};

const ownBeneficiary = (context: Context, id: string) => {
  const beneficiary = context.db.beneficiaries.get(id);
  // Runs before the not-found error, so for an unknown id onlySelf gets undefined and has the
  // first word.
  const user = onlySelf(context, beneficiary?.userId);
  if (!beneficiary) throw new ApiError("beneficiary/not-found", "Unknown beneficiary");
  return { beneficiary, user };
};

/**
 * Clears the whole earlier verdict, so that a declaration sent again does not wait with an old
 * reason or reviewer on it.
 */
const waiting = (now: Date) => ({
  status: "PENDING" as const,
  updatedAt: now.toISOString(),
  rejectedType: null,
  rejectedReason: null,
  acceptedById: null,
  rejectedById: null,
});

/**
 * The order of the files counts: the same ones in another order are a change. The relationship is
 * not compared, since an update takes it from the record.
 */
const isSame = (known: Declaration, now: Declaration) =>
  identityOf(known) === identityOf(now) &&
  known.unionDate === now.unionDate &&
  known.proofIds.join() === now.proofIds.join();

/** Whoever decides for the company hears that somebody waits. */
const tellCompany = (context: Context, user: UserRecord, { firstName, lastName }: Declaration) =>
  mailCompany(context, user.companyId, {
    subject: `Demande de bénéficiaire de ${user.firstName} ${user.lastName}`,
    text: `${user.firstName} ${user.lastName} a déclaré ${firstName} ${lastName} comme bénéficiaire. Sa demande attend votre décision.`,
    link: { path: "/admin/users/dashboard/beneficiaries-proofs", label: "Voir les demandes" },
  });

export const beneficiaryResolvers: Resolvers = {
  Mutation: {
    beneficiaryCreate: (
      _source,
      { userId, input }: { userId: string; input: CreateInput },
      context,
    ) => {
      const user = onlySelf(context, userId);
      checkAllowed(context, input.relationship);
      const declaration = readDeclaration(input, input.relationship);
      checkDeclaration(context, user, declaration);
      // Placed after the checks, so the company does not hear of a declaration that is refused.
      tellCompany(context, user, declaration);
      return {
        beneficiary: context.db.beneficiaries.insert({
          __typename: "Beneficiary",
          id: randomUUID(),
          companyId: user.companyId,
          userId,
          ...declaration,
          ...waiting(context.now()),
        }),
      };
    },

    // Whoever was accepted as somebody is looked at again as somebody else.
    beneficiaryUpdate: (
      _source,
      { beneficiaryId, input }: { beneficiaryId: string; input: UpdateInput },
      context,
    ) => {
      const { beneficiary, user } = ownBeneficiary(context, beneficiaryId);
      checkAllowed(context);
      const declaration = readDeclaration(input, beneficiary.relationship);
      // Sending an accepted declaration again unchanged keeps it accepted. A rejected one goes on
      // even when unchanged, and waits for a new decision.
      if (beneficiary.status === "ACCEPTED" && isSame(beneficiary, declaration))
        return { beneficiary };
      checkDeclaration(context, user, declaration, beneficiaryId);
      // A request that waits already has been told of.
      if (beneficiary.status !== "PENDING") tellCompany(context, user, declaration);
      // Read before the update, which puts the new files in their place.
      const { proofIds } = beneficiary;
      const changed = context.db.beneficiaries.update(beneficiaryId, {
        ...declaration,
        ...waiting(context.now()),
      });
      // Must follow the update, while the record no longer names the files that were replaced.
      eraseUnused(context, proofIds);
      return { beneficiary: changed };
    },

    beneficiaryDelete: (_source, { beneficiaryId }: { beneficiaryId: string }, context) => {
      const { beneficiary } = ownBeneficiary(context, beneficiaryId);
      checkAllowed(context);
      context.db.beneficiaries.remove(beneficiaryId);
      forgetGrantee(context.db, beneficiaryId);
      // Comes after the removal, so the deleted record no longer counts as a user of its files.
      eraseUnused(context, beneficiary.proofIds);
      return { beneficiary };
    },
  },
};
