import { onlySelf } from "../access/onlySelf";
import { grantOf } from "../allowances/grants";
import { listOf, type ListArgs } from "../query/list";
import { pageOf } from "../query/page";
import type { Resolvers } from "../resolvers";
import { createReimbursement, type ReimbursementInput } from "./create";
import { checkWaiting } from "./decide";
import type { ReimbursementRecord } from "./records";

interface ById {
  subventionReimbursementRequestId: string;
}

export const reimbursementResolvers: Resolvers = {
  Query: {
    subventionReimbursementRequest: (
      _source,
      { subventionReimbursementRequestId: id }: ById,
      { db },
    ) => db.reimbursementRequests.get(id) ?? null,
    subventionReimbursementRequestPagination: (_source, args: ListArgs, { db, viewer }) =>
      listOf(
        db.reimbursementRequests.where(({ userId }) => userId === viewer?.id),
        args,
        { subventions: ({ subventionId }) => db.subventions.get(subventionId) },
      ),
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
      onlySelf(context, request?.userId);
      if (request) {
        checkWaiting(request);
        request.status = "CANCELLED";
      }
      return { subventionReimbursementRequest: request };
    },
  },

  SubventionReimbursementRequest: {
    user: ({ userId }: ReimbursementRecord, _args, { db }) => db.users.get(userId),
    subvention: ({ subventionId }: ReimbursementRecord, _args, { db }) =>
      db.subventions.get(subventionId) ?? null,
    subventionAmountConsumed: ({ subventionId, userId }: ReimbursementRecord, _args, { db }) =>
      grantOf(db, subventionId, userId)?.amountConsumed ?? null,
    proofs: ({ proofIds }: ReimbursementRecord, _args, { db }) =>
      pageOf(proofIds.flatMap((id) => db.files.get(id) ?? [])),
    mangopayBankwirePayOutPagination: ({ payOuts }: ReimbursementRecord, args: ListArgs) =>
      listOf(payOuts, args),
  },
};
