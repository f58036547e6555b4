/*
 * Takes identity papers, checks them and records the outcome on both the document and the person's
 * provider account. New papers start as PENDING; settle then closes them, called by the timer that
 * createKycDocument sets or by decideIdentity. Records are changed in place, which is how the
 * timer notices a decision made meanwhile. Accepting also calls for the payments that waited for
 * an identity.
 */
import { randomUUID } from "node:crypto";
import type { MangopayKycDocumentCreateInput } from "../../core/graphql/types.generated";
import type { Context } from "../context";
import type { Decide, Decision, Desk } from "../decisions";
import { ApiError, validationError } from "../errors";
import { isContentOf } from "../files/contentType";
import type { UserRecord } from "../people/records";
import { payOutApproved } from "../reimbursements/payOut";
import { checkProviderData } from "./checkProviderData";
import { openMangopayUser } from "./openMangopayUser";
import type { MangopayKycDocumentRecord } from "./records";

const checkTakes = 8000;
const mostPages = 5;
const sizes = { smallest: 32_000, largest: 7_000_000 };

/**
 * Gives the name of the broken rule, or null. The size is that of the decoded bytes, not of the
 * base64 text, and both bounds are allowed: 32,000 bytes pass, 31,999 don't.
 */
const brokenRule = (file: string) => {
  const bytes = Buffer.from(file, "base64");
  if (bytes.length < sizes.smallest || bytes.length > sizes.largest) return "isByteLength";
  return ["a.png", "a.jpg", "a.pdf"].some((name) => isContentOf(name, bytes)) ? null : "isMimeType";
};

const checkPages = ({ type, pages }: MangopayKycDocumentCreateInput) => {
  if (type !== "IDENTITY_PROOF") throw validationError({ type: "isEnum" });
  if (!pages.length || pages.length > mostPages) throw validationError({ pages: "arraySize" });
  // Gathers the faults of all pages before throwing. If only the second page is too small, the
  // error is isByteLength under pages.1.file.
  const broken = pages.flatMap(({ file }, index) => {
    const rule = brokenRule(file);
    return rule ? [[`pages.${index}.file`, rule]] : [];
  });
  if (broken.length) throw validationError(Object.fromEntries(broken));
};

/**
 * Counts on papers being listed in the order they were inserted; undefined for a person without
 * any.
 */
const latestOf = ({ db }: Pick<Desk, "db">, userId: string) =>
  db.mangopayKycDocuments.where((document) => document.userId === userId).at(-1);

const settle = (
  desk: Desk,
  document: MangopayKycDocumentRecord,
  { accept, reason = "The document can't be read" }: Decision,
) => {
  const account = desk.db.mangopayUsers.find(({ userId }) => userId === document.userId);
  if (!account) return;
  // Taking back what was accepted is another thing than refusing it.
  const refused = document.status === "VALIDATED" ? "REPEALED" : "INVALID";
  // This overwrites the status that the line above had to read first. Refusing VALIDATED papers
  // makes the account REPEALED, refusing PENDING ones makes it INVALID; the document is REFUSED
  // both times.
  document.status = accept ? "VALIDATED" : "REFUSED";
  document.errors = accept ? [] : [{ message: reason }];
  account.kycStatus = accept ? "VALIDATED" : refused;
  if (accept) payOutApproved(desk, document.userId);
};

/** Hands papers to the payment provider, which decides by itself after some seconds. */
export const createKycDocument = (
  context: Context,
  user: UserRecord,
  input: MangopayKycDocumentCreateInput,
): MangopayKycDocumentRecord => {
  // Both checks come before the first write, so papers refused here open no provider account.
  checkPages(input);
  checkProviderData(user, context.now());
  const account = openMangopayUser(context.db, user);
  const document = context.db.mangopayKycDocuments.insert({
    __typename: "MangopayKycDocument",
    id: randomUUID(),
    companyId: user.companyId,
    userId: user.id,
    status: "PENDING",
    createdAt: context.now().toISOString(),
    errors: [],
  });
  // A person already validated stays so while newer papers are checked.
  if (account.kycStatus !== "VALIDATED") account.kycStatus = "PENDING";
  context.later(checkTakes, () => {
    if (document.status === "PENDING") settle(context, document, { accept: true });
  });
  return document;
};

/** By the id of the papers, or of the person for the latest ones. */
export const decideIdentity: Decide = (desk, id, decision) => {
  const document = desk.db.mangopayKycDocuments.get(id) ?? latestOf(desk, id);
  if (!document) return false;
  // Accepted papers can still be refused, but refused ones can't be decided on again.
  if (document.status === "REFUSED" || (document.status === "VALIDATED" && decision.accept))
    throw new ApiError("mangopay-kyc-document/already-processed", "These papers are decided on");
  settle(desk, document, decision);
  return true;
};
