/*
 * Answers the GraphQL operations on reimbursement requests. Queries read the stored records,
 * narrowed to a company or to the viewer, while mutations hand creation and decisions to the
 * functions that hold the rules; only withdrawal is done here. Fields that the record doesn't hold
 * as the schema wants them, such as the user or the proofs, are looked up from its ids when they
 * are asked for.
 */
import type {
  SubventionReimbursementRequestApproveInput,
  SubventionReimbursementRequestRejectInput,
} from "../../core/graphql/types.generated";
import { onlySelf } from "../access/onlySelf";
import { reaches } from "../access/reach";
import { grantOf } from "../allowances/grants";
import type { Context } from "../context";
import { ApiError } from "../errors";
import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import { createReimbursement, type ReimbursementInput } from "./create";
import { checkWaiting, decideRequest, type ReimbursementDecision } from "./decide";
import type { ReimbursementRecord } from "./records";

/**
 * The domain declares the owner of a request under this same name.
 */
interface ById {
  subventionReimbursementRequestId: string;
}

interface Answer<Input> extends ById {
  input: Input;
}

/**
 * Adds a list of names and email for filters on "search" to look through. A missing user stays
 * undefined.
 */
const searchable = (user: UserRecord | undefined) =>
  user && { ...user, search: [user.firstName, user.lastName, user.email] };

/**
 * Approval and rejection both end here, so an unknown id gets the same error from each.
 */
const decided = (
  context: Context,
  { subventionReimbursementRequestId: id }: ById,
  decision: ReimbursementDecision,
) => {
  const request = context.db.reimbursementRequests.get(id);
  if (!request) throw new ApiError("subvention-reimbursement-request/not-found");
  return { subventionReimbursementRequest: decideRequest(context, request, decision) };
};

export const reimbursementResolvers: Resolvers = {
  Query: {
    subventionReimbursementRequest: (
      _source,
      { subventionReimbursementRequestId: id }: ById,
      { db },
    ) => db.reimbursementRequests.get(id) ?? null,
    subventionReimbursementRequestPagination: (_source, args: ListArgs, context) => {
      const { db, viewer, adminMode } = context;
      // In admin mode the company decides what is seen, otherwise the person does. The narrowing
      // comes before the filters of the caller, which can therefore only reduce the list further.
      return listOf(
        db.reimbursementRequests.where(({ companyId, userId }) =>
          adminMode ? reaches(context, companyId) : userId === viewer?.id,
        ),
        args,
        {
          // The record holds ids alone; these lookups let a filter reach the allowance's name or
          // the person.
          subventions: ({ subventionId }) => db.subventions.get(subventionId),
          user: ({ userId }) => searchable(db.users.get(userId)),
        },
      );
    },
  },

  Mutation: {
    subventionReimbursementRequestCreate: (
      _source,
      { userId, input }: { userId: string; input: ReimbursementInput },
      context,
    ) => ({
      subventionReimbursementRequest: createReimbursement(
        context,
        onlySelf(context, userId),
        input,
      ),
    }),
    subventionReimbursementRequestCancel: (
      _source,
      { subventionReimbursementRequestId: id }: ById,
      context,
    ) => {
      const request = context.db.reimbursementRequests.get(id);
      // Ownership is checked before the status, so a colleague doesn't learn whether the request
      // was already processed.
      onlySelf(context, request?.userId);
      if (request) {
        // Only a waiting request can be withdrawn. It has not lowered the allowance yet, so there
        // is nothing to give back.
        checkWaiting(request);
        request.status = "CANCELLED";
      }
      return { subventionReimbursementRequest: request };
    },
    subventionReimbursementRequestApprove: (
      _source,
      { input, ...one }: Answer<SubventionReimbursementRequestApproveInput>,
      context,
    ) => {
      // The comment is split off and what remains goes along as the amounts, which take the place
      // of those claimed. A null comment becomes undefined, as a decision expects.
      const { approvedComment: reason, ...amounts } = input;
      return decided(context, one, { accept: true, reason: reason ?? undefined, amounts });
    },
    subventionReimbursementRequestReject: (
      _source,
      { input, ...one }: Answer<SubventionReimbursementRequestRejectInput>,
      context,
    ) => decided(context, one, { accept: false, reason: input.rejectedReason }),
  },

  SubventionReimbursementRequest: {
    user: ({ userId }: ReimbursementRecord, _args, { db }) => db.users.get(userId),
    subvention: ({ subventionId }: ReimbursementRecord, _args, { db }) =>
      db.subventions.get(subventionId) ?? null,
    // What the person has used of the whole allowance, not the amount of this request.
    subventionAmountConsumed: ({ subventionId, userId }: ReimbursementRecord, _args, { db }) =>
      grantOf(db, subventionId, userId)?.amountConsumed ?? null,
    // One field keeps the comment of either decision; it is a reason only after a rejection.
    rejectedReason: ({ status, comment }: ReimbursementRecord) =>
      status === "REJECTED" ? comment : null,
    // Keeps the order of the ids and drops those without a file.
    proofs: ({ proofIds }: ReimbursementRecord, _args, { db }) =>
      pageOf(proofIds.flatMap((id) => db.files.get(id) ?? [])),
    mangopayBankwirePayOutPagination: ({ payOuts }: ReimbursementRecord, args: ListArgs) =>
      listOf(payOuts, args),
  },
};
