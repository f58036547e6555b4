/*
 * Answers the review mutations for beneficiaries and their papers. Each resolver loads its record
 * by id, which throws when there is none, and hands it on: decisions go to `decideBeneficiary` or
 * `decidePaper` with the reviewer's id, reminders to `remindOfRejection`. Rejections check their
 * reason first, so a blank one fails before any record is read.
 */
import type { BeneficiaryRejectInput } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import type { Resolvers } from "../resolvers";
import { decideBeneficiary, remindOfRejection } from "./decideBeneficiary";
import { decidePaper } from "./decidePaper";

/** Nobody vouches for their own family. */
const beneficiaryFor = ({ db, viewer }: Context, id: string) => {
  const beneficiary = db.beneficiaries.get(id);
  if (!beneficiary) throw new ApiError("beneficiary/not-found", "Unknown beneficiary");
  // Accept, reject and follow-up all load their record through here, so this one check covers the
  // three of them.
  if (beneficiary.userId === viewer?.id)
    throw new ApiError("beneficiary/cannot-validate-self-beneficiary");
  return beneficiary;
};

const paperOf = ({ db }: Context, id: string) => {
  const paper = db.proofFiles.get(id);
  if (!paper) throw new ApiError("proof-file/not-found", "Unknown paper");
  return paper;
};

/**
 * Gives null, not undefined, when there is no viewer; the seeded papers store a missing reviewer
 * the same way.
 */
const reviewerOf = ({ viewer }: Context) => viewer?.id ?? null;

/** What administrators answer to the people of their company. */
export const reviewMutations: Resolvers = {
  Mutation: {
    beneficiaryAccept: (
      _source,
      { beneficiaryId }: { beneficiaryId: string },
      context: Context,
    ) => ({
      beneficiary: decideBeneficiary(context, beneficiaryFor(context, beneficiaryId), {
        rejectedType: null,
        reviewerId: reviewerOf(context),
      }),
    }),

    beneficiaryReject: (
      _source,
      { beneficiaryId, input }: { beneficiaryId: string; input: BeneficiaryRejectInput },
      context: Context,
    ) => {
      // Trimmed before the check so that "   " counts as empty. Only the type OTHER needs words of
      // its own; with another type the reason may be blank or left out.
      const rejectedReason = input.rejectedReason?.trim();
      if (input.rejectedType === "OTHER" && !rejectedReason)
        throw validationError({ rejectedReason: "isNotEmpty" });
      return {
        beneficiary: decideBeneficiary(context, beneficiaryFor(context, beneficiaryId), {
          rejectedType: input.rejectedType,
          rejectedReason,
          reviewerId: reviewerOf(context),
        }),
      };
    },

    beneficiaryRejectFollowUp: (
      _source,
      { beneficiaryId }: { beneficiaryId: string },
      context: Context,
    ) => {
      // The object given to the reminder is also the one returned, so a change made to it there
      // shows in the answer.
      const beneficiary = beneficiaryFor(context, beneficiaryId);
      remindOfRejection(context, beneficiary);
      return { beneficiary };
    },

    proofFileApprove: (_source, { proofFileId }: { proofFileId: string }, context: Context) => {
      const paper = paperOf(context, proofFileId);
      decidePaper(context, paper, { accept: true, reviewerId: reviewerOf(context) });
      return true;
    },

    proofFileReject: (
      _source,
      { proofFileId, rejectReason }: { proofFileId: string; rejectReason: string },
      context: Context,
    ) => {
      const reason = rejectReason.trim();
      // There is no rejection type here to speak for itself, so every refused paper needs a
      // written reason.
      if (!reason) throw validationError({ rejectReason: "isNotEmpty" });
      const paper = paperOf(context, proofFileId);
      decidePaper(context, paper, {
        accept: false,
        reason,
        reviewerId: reviewerOf(context),
      });
      return true;
    },
  },
};
