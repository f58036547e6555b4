/*
 * Decides for a single field whether the viewer may have it, and throws when not. The rules of all
 * domains are merged once when the module loads; checkAccess then looks up the field's rule, tests
 * it against the viewer and the record's owner, and refuses what suspension closes. For queries
 * and mutations it goes on to the ids in the arguments, for fields of a record to the company that
 * the record belongs to.
 */
import type { Context } from "../context";
import { ApiError, UnauthorizedError } from "../errors";
import { domains, joined } from "../domains";
import { refuseUnknownNames } from "../graphql/refuseUnknownNames";
import type { Owner } from "./owner";
import { ownerByArgument, withoutOwner } from "./owners";
import { isSelfOrAdmin, isShown, reaches } from "./reach";
import { generalRules, openToSuspended, type Rule } from "./rules";

const rules = joined([generalRules, ...domains.map(({ rules: own }) => own)]);
refuseUnknownNames(
  "Rules of access",
  Object.fromEntries(Object.entries(rules).map(([type, { fields }]) => [type, fields])),
);

interface Access {
  type: string;
  field: string;
  source: unknown;
  args: Record<string, unknown>;
  context: Context;
}

const text = (value: unknown) => (typeof value === "string" ? value : undefined);

/**
 * Reads the owner off the record itself. A company owns itself, and a user is their own person;
 * other records need a companyId, where null means the platform's. Without that field the owner is
 * unknown.
 */
const ownerOf = (source: unknown): Owner | undefined => {
  if (typeof source !== "object" || source === null) return undefined;
  const { __typename, id, companyId, userId } = source as Record<string, unknown>;
  if (__typename === "Company") return { companyId: text(id) ?? null };
  const person = __typename === "User" ? text(id) : text(userId);
  return companyId === undefined
    ? undefined
    : { companyId: text(companyId) ?? null, userId: person };
};

const forbidden = () =>
  new ApiError("company/role-admin-required", "Only for the company's administrators");

/**
 * Without a known owner "admin" asks only for the administrator flag, while "own" and "self"
 * refuse. "member" needs no more than a viewer.
 */
const checkRule = (rule: Rule, context: Context, owner: Owner | undefined) => {
  if (rule === "everyone") return;
  if (!context.viewer) throw new UnauthorizedError();
  if (
    rule === "admin" &&
    !(owner ? context.isAdmin && reaches(context, owner.companyId) : context.isAdmin)
  )
    throw forbidden();
  if (rule === "own" && owner?.userId !== context.viewer.id) throw forbidden();
  if (rule === "self" && !(owner && isSelfOrAdmin(context, owner))) throw forbidden();
};

/**
 * Builds the code from the argument's name: companyFolderIds becomes company-folder/not-found, and
 * anything ending in UserId becomes user/not-found.
 */
const notFound = (argument: string) => {
  const record = argument.endsWith("UserId") ? "user" : argument.replace(/Ids?$/, "");
  const code = record.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);
  return new ApiError(`${code}/not-found`, `Unknown ${argument}`);
};

/**
 * Ids at any depth of the input: another's record is answered like one that does not exist. Only who
 * changes nothing about a record may name the platform's, or one that was given to them.
 */
const checkArguments = (args: object, context: Context, isOnlyUsed: boolean): void => {
  const isOpen = (owner: Owner | undefined) => {
    if (!owner) return false;
    // A personal record is settled here, before the test for the platform's records, because it
    // can have a null company as well.
    if (owner.userId !== undefined) return isSelfOrAdmin(context, owner);
    if (owner.companyId === null) return isOnlyUsed;
    return (
      reaches(context, owner.companyId) ||
      (isOnlyUsed && Boolean(context.viewer && owner.isGivenTo?.(context.viewer.id)))
    );
  };
  for (const [name, value] of Object.entries(args)) {
    // Lists share the owner lookup of the single id: userIds is looked up as userId, and one
    // closed id refuses the whole call.
    const findOwner = ownerByArgument[name.replace(/Ids$/, "Id")];
    for (const item of Array.isArray(value) ? value : [value]) {
      if (typeof item === "object" && item !== null) checkArguments(item, context, isOnlyUsed);
      else if (findOwner && typeof item === "string" && !isOpen(findOwner(context.db, item)))
        throw notFound(name);
    }
  }
};

/** An id that nobody has placed could be another company's, so it fails until somebody does. */
const checkPlaced = (args: object) => {
  // Looks at top-level names only, and at the name rather than the value.
  for (const name of Object.keys(args)) {
    const argument = name.replace(/Ids$/, "Id");
    if (argument.endsWith("Id") && !ownerByArgument[argument] && !withoutOwner.has(argument))
      throw new ApiError("not-implemented", `no domain says whose ${name} is`);
  }
};

/** The one place that decides who may have what. Throws when the viewer may not. */
export const checkAccess = ({ type, field, source, args, context }: Access): void => {
  const isRoot = type === "Query" || type === "Mutation";
  const owner = isRoot ? undefined : ownerOf(source);
  const typeRules = rules[type];
  const rule = typeRules && (typeRules.fields[field] ?? typeRules.default);
  // Comes first, so a visitor is told to sign in before anything about suspension or ids.
  if (rule) checkRule(rule, context, owner);

  // Compares with false on purpose: a type without a list gives undefined and stays open, as it
  // was reached through a field already checked.
  if (context.isSuspended && openToSuspended[type]?.has(field) === false)
    throw new ApiError("company/membership-required", "The access to the company is suspended");

  if (isRoot) {
    checkPlaced(args);
    // Queries and mutations open to members merely use the records they name; an administrator's
    // mutation may change them, so the platform's records are closed to it.
    if (context.viewer) checkArguments(args, context, type === "Query" || rule !== "admin");
  } else if (
    owner?.companyId != null &&
    owner.userId !== context.viewer?.id &&
    !isShown(context, owner.companyId)
  ) {
    throw new ApiError("company/not-found", "Another company's record");
  }
};
