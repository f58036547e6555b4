/*
 * Connects the GraphQL mutations on allowances with the functions that carry them out. Each
 * resolver unpacks its arguments, hands them on with the context, and wraps the result as
 * `subvention`. No rule is checked here: whatever the called function throws becomes the error of
 * the request.
 */
import type {
  SubventionConfirmInput,
  SubventionCreateInput,
  SubventionUpdateInput,
} from "../../core/graphql/types.generated";
import type { Resolvers } from "../resolvers";
import {
  confirmAllowance,
  createAllowance,
  deleteAllowance,
  duplicateAllowance,
  renameAllowance,
  updateAllowance,
  validateAllowance,
  type Received,
} from "./changes";

interface One {
  subventionId: string;
}
interface Change<Input> extends One {
  input: Received<Input>;
}

export const allowanceMutations: Resolvers = {
  Mutation: {
    // Creation alone is given a company, since there is no allowance yet from which to tell it.
    subventionCreate: (
      _source,
      { companyId, input }: { companyId: string; input: SubventionCreateInput },
      context,
    ) => ({ subvention: createAllowance(context, companyId, input) }),
    subventionUpdate: (
      _source,
      { subventionId, input }: Change<SubventionUpdateInput>,
      context,
    ) => ({ subvention: updateAllowance(context, subventionId, input) }),
    subventionConfirm: (
      _source,
      { subventionId, input }: Change<SubventionConfirmInput>,
      context,
    ) => ({ subvention: confirmAllowance(context, subventionId, input) }),
    // Only the id is read; an `input` sent along, as the tests do, has no effect.
    subventionValidate: (_source, { subventionId }: One, context) => ({
      subvention: validateAllowance(context, subventionId),
    }),
    // Just the name is passed on, so renaming cannot change another field.
    subventionRename: (_source, { subventionId, input }: Change<{ name: string }>, context) => ({
      subvention: renameAllowance(context, subventionId, input.name),
    }),
    subventionDuplicate: (_source, { subventionId }: One, context) => ({
      subvention: duplicateAllowance(context, subventionId),
    }),
    subventionDelete: (_source, { subventionId }: One, context) => ({
      subvention: deleteAllowance(context, subventionId),
    }),
  },
};
