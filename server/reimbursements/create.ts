/*
 * Turns an employee's claim into a stored request that waits for a decision, or throws. The checks
 * narrow step by step: first the person's data for the payment provider, then the one allowance
 * claimed on, then the fields, whose limits depend on what is left of that allowance. The mail to
 * the company and the insert come after all of them. Nothing is taken from the allowance or the
 * wallet here; that happens when the request is accepted.
 */
import { randomUUID } from "node:crypto";
import type { SubventionReimbursementRequestCreateInput } from "../../core/graphql/types.generated";
import { amountLeft, grantsOf } from "../allowances/grants";
import type { FundRecord } from "../allowances/records";
import { isInForce } from "../allowances/state";
import type { Context } from "../context";
import { ApiError, validationError } from "../errors";
import type { UserRecord } from "../people/records";
import { mailCompany } from "../people/mailCompany";
import { checkProviderData } from "../wallet/checkProviderData";
import { brokenAmountRules, onlyBroken } from "./amounts";
import type { ReimbursementRecord } from "./records";
import { remainingRequests } from "./remainingRequests";

/** A calendar day stays a text here. */
export type ReimbursementInput = Omit<SubventionReimbursementRequestCreateInput, "invoiceDate"> & {
  invoiceDate: string;
};
type Input = ReimbursementInput;

const mostProofs = 5;
/**
 * In bytes, and inclusive: a file of 5,242,880 bytes passes, one byte more is refused.
 */
const largestProof = 5 * 1024 * 1024;
const proofTypes = ["image/png", "image/jpeg", "application/pdf"];

/** It is already tomorrow for the platform's people furthest east. */
const latestDay = (now: Date) =>
  new Date(now.getTime() + 14 * 3600 * 1000).toISOString().slice(0, 10);

/**
 * Gives the allowance and the cents left on it, or throws. An allowance that the person wasn't
 * granted, one that isn't a fund and one without reimbursement all get the same answer.
 */
const fundOf = ({ db, now }: Context, user: UserRecord, { subventions }: Input) => {
  // An empty list gives an undefined id here and is refused by the length check below.
  const granted = grantsOf(db, user).find(({ allowance }) => allowance.id === subventions[0]?.id);
  const allowance = granted?.allowance;
  if (
    subventions.length !== 1 ||
    !granted ||
    allowance?.__typename !== "SubventionFund" ||
    !allowance.spendingModes.includes("REIMBURSEMENT")
  )
    throw new ApiError("subvention/not-found", "No allowance of this person pays expenses back");
  if (!isInForce(allowance, now())) throw new ApiError("subvention/expired", "It has ended");
  // Null stands for no limit, so the comparison has to be with 0 exactly. With a limit of 2, one
  // waiting and one approved request leave 0; a rejected one would not count.
  if (remainingRequests(db, allowance, user.id) === 0)
    throw new ApiError("subvention/reimbursement-requests-exceeded", "No request is left");
  return { allowance, left: amountLeft(granted) };
};

/** An invoice is paid back once; one that was refused may be handed in again. */
const isClaimed = ({ db }: Context, proofId: string) =>
  db.reimbursementRequests
    .all()
    .some(
      ({ status, proofIds }) =>
        status !== "CANCELLED" && status !== "REJECTED" && proofIds.includes(proofId),
    );

/**
 * Returns the first rule that the proofs break, or null. The cheap checks on the list come before
 * those that look at stored files and requests.
 */
const checkProofs = (context: Context, user: UserRecord, { proofIds }: Input) => {
  // An unknown id has no file, so its owner is undefined and it fails like a file of somebody
  // else.
  const isProof = (id: string) => {
    const file = context.db.files.get(id);
    return (
      file?.userId === user.id &&
      file.type === "SUBVENTION_REIMBURSEMENT_PROOF" &&
      proofTypes.includes(file.mimetype) &&
      file.size <= largestProof
    );
  };
  if (proofIds.length === 0) return "required";
  if (proofIds.length > mostProofs) return "max";
  // A set drops repeats: two equal ids give a size of 1 against a length of 2.
  if (new Set(proofIds).size < proofIds.length || !proofIds.every(isProof)) return "isFile";
  // This looks through the requests of everybody, so it waits until the ids are known to be the
  // person's own proofs.
  return proofIds.some((id) => isClaimed(context, id)) ? "isUnique" : null;
};

/** The first rule that each wrong field breaks. */
const brokenRules = (
  context: Context,
  user: UserRecord,
  input: Input,
  { allowance, left }: { allowance: FundRecord; left: number },
) => {
  // Null marks a field that is in order. Days compare as text, which follows the calendar as long
  // as both read year, month, day: at noon UTC on 5 January the latest day is the 6th.
  const rules = {
    customMerchant: input.customMerchant.trim() ? null : "required",
    invoiceDate: input.invoiceDate > latestDay(context.now()) ? "max" : null,
    ...brokenAmountRules(input, allowance, left),
    proofIds: checkProofs(context, user, input),
  };
  return onlyBroken(rules);
};

export const createReimbursement = (
  context: Context,
  user: UserRecord,
  input: Input,
): ReimbursementRecord => {
  checkProviderData(user, context.now());
  const fund = fundOf(context, user, input);
  const broken = brokenRules(context, user, input, fund);
  // All wrong fields are reported together, each with one rule.
  if (Object.keys(broken).length) throw validationError(broken);

  mailCompany(context, fund.allowance.companyId, {
    subject: `Demande de remboursement de ${user.firstName} ${user.lastName}`,
    text: `${user.firstName} ${user.lastName} demande un remboursement au titre de « ${fund.allowance.name} ». Sa demande attend votre décision.`,
    link: { path: "/admin/subventions/list/reimbursements", label: "Voir les remboursements" },
  });
  // The amounts are only noted, not reserved, so several waiting requests may add up to more than
  // is left.
  return context.db.reimbursementRequests.insert({
    __typename: "SubventionReimbursementRequest",
    id: randomUUID(),
    companyId: fund.allowance.companyId,
    userId: user.id,
    subventionId: fund.allowance.id,
    status: "WAITING_FOR_APPROVAL",
    createdAt: context.now().toISOString(),
    processedAt: null,
    customMerchant: input.customMerchant.trim(),
    description: input.description?.trim() || null,
    invoiceDate: input.invoiceDate,
    totalAmount: input.totalAmount,
    reimbursementAmount: input.reimbursementAmount,
    comment: null,
    proofIds: [...input.proofIds],
    payOuts: [],
  });
};
