import type {
  CompanyMembershipCreateInput,
  CompanyMembershipUpdateInput,
} from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import type { Resolvers } from "../resolvers";
import { mergeCustomFields } from "./customFields";
import { addMember, roleIdsOf, type Employment } from "./newMember";
import type { MembershipRecord } from "./records";
import { readSignInEmail } from "./signInEmail";
import { changeUser, type UserUpdateInput } from "./userUpdate";

/** Calendar days stay texts here. */
type Days<Input> = Omit<Input, "joinedAt" | "leftAt" | "user"> & {
  joinedAt?: string | null;
  leftAt?: string | null;
};
type CreateInput = Days<CompanyMembershipCreateInput> & Pick<CompanyMembershipCreateInput, "user">;
type UpdateInput = Days<CompanyMembershipUpdateInput> & {
  user?: { update: UserUpdateInput } | null;
};

/** Some companies leave their people to another system. */
export const checkPeopleOpen = ({ db }: Pick<Context, "db">, companyId: string | null): void => {
  if (db.companies.get(companyId)?.features.blockCreateUpdateUser)
    throw new ApiError("company/users-blocked", "This company's people are managed elsewhere");
};

const readEmployment = (input: Days<object> & Omit<Employment, "customFields">): Employment => {
  const employment: Employment = {};
  for (const name of ["contract", "jobTitle", "worksite"] as const)
    if (input[name] !== undefined) employment[name] = input[name]?.trim() || null;
  for (const name of ["joinedAt", "leftAt"] as const)
    if (input[name] !== undefined) employment[name] = input[name];
  if (input.role) employment.role = input.role;
  return employment;
};

const companyMembershipCreate = (
  _source: unknown,
  { companyId, input }: { companyId: string; input: CreateInput },
  context: Context,
) => {
  checkPeopleOpen(context, companyId);
  const { firstName, lastName, email } = input.user.create;
  const broken = Object.entries({ firstName, lastName }).filter(([, name]) => !name.trim());
  if (broken.length)
    throw validationError(Object.fromEntries(broken.map(([name]) => [name, "isNotEmpty"])));
  const identity = {
    firstName: firstName.trim(),
    lastName: lastName.trim(),
    email: readSignInEmail(context.db, email, { companyId }),
  };
  return {
    companyMembership: addMember(context, companyId, identity, readEmployment(input as Employment)),
  };
};

/** Access is taken away and given back; nobody can shut themselves out. */
const accessAfter = (
  { viewer, now }: Context,
  membership: MembershipRecord,
  deactivated: boolean | null | undefined,
) => {
  if (deactivated == null) return {};
  if (deactivated && membership.userId === viewer?.id)
    throw new ApiError("company-membership/is-viewer", "Nobody can deactivate themselves");
  return {
    deactivatedAt: deactivated ? (membership.deactivatedAt ?? now().toISOString()) : null,
  };
};

const companyMembershipUpdate = (
  _source: unknown,
  { companyMembershipId, input }: { companyMembershipId: string; input: UpdateInput },
  context: Context,
) => {
  const { db } = context;
  const membership = db.memberships.get(companyMembershipId);
  if (!membership) throw new ApiError("company-membership/not-found");
  checkPeopleOpen(context, membership.companyId);
  const employment = readEmployment(input as Employment);
  const changes: Partial<MembershipRecord> = {
    ...employment,
    ...(employment.role && { roleIds: roleIdsOf(employment.role) }),
    ...(input.metadata && {
      customFields: mergeCustomFields(
        db,
        membership.companyId,
        membership.customFields,
        input.metadata,
      ),
    }),
    ...accessAfter(context, membership, input.deactivated),
  };
  // Somebody must stay who can give the role back.
  if (
    membership.userId === context.viewer?.id &&
    membership.role === "ADMIN" &&
    employment.role === "MEMBER"
  )
    throw new ApiError("company-membership/is-viewer", "Nobody can take their own role away");
  // Last of all that can be refused: nothing is kept by half.
  if (input.user) changeUser(context, membership.userId, input.user.update);
  return { companyMembership: db.memberships.update(companyMembershipId, changes) };
};

export const memberResolvers: Resolvers = {
  Mutation: { companyMembershipCreate, companyMembershipUpdate },
};
