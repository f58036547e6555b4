/*
 * Sends decisions through the administrators' GraphQL operations, then checks the stored status,
 * the notifications and the mails. Each test starts from a fresh backend with an administrator
 * signed in. The helpers give an error's code or undefined, so a successful decision shows as
 * undefined.
 */
import { beforeEach, expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { visit } from "../testing";
import { operation } from "../testingOperations";

let backend: Backend;
let app: ReturnType<typeof createApp>;
let admin: Awaited<ReturnType<typeof visit>>;
beforeEach(async () => {
  backend = new Backend({ instant: true });
  app = createApp(backend);
  admin = await visit(app, "admin");
  // Drops what was sent during the set-up, so that the tests count only their own mails.
  backend.outbox.mails.length = 0;
});

const employee = () => backend.userByEmail("employee@demo.example")!;
/**
 * Acts as the administrator unless told otherwise. The default is read at each call, so it is the
 * session that the latest beforeEach opened.
 */
const run = async (name: string, variables: object, by = admin) => {
  const { errors } = await by.ask(operation(name), variables);
  return errors?.[0] && { code: errors[0].extensions.code, message: errors[0].message };
};
const codeOf = async (...call: Parameters<typeof run>) => (await run(...call))?.code;
const mailsToEmployee = () => backend.outbox.mails.filter(({ to }) => to === employee().email);

const beneficiaryId = "beneficiary-lea";
/**
 * Puts the demo child back to waiting, in a company that the administrator decides for. Without
 * this there would be nothing to accept or reject.
 */
const wait = () =>
  backend.db.beneficiaries.update(beneficiaryId, { status: "PENDING", companyId: "company-lumen" });

test("an employee hears why a beneficiary is rejected, and is reminded of it", async () => {
  wait();
  const reject = (input: object) =>
    codeOf("AdminBeneficiaryProofsViewReject", { beneficiaryId, input });
  // The type OTHER says nothing by itself, so it needs a reason, and a blank is not one.
  expect(await reject({ rejectedType: "OTHER", rejectedReason: " " })).toBe("validation-error");
  const followUp = "UserBeneficiariesViewBeneficiaryRejectFollowUp";
  // A reminder is possible only after a rejection, and the refused attempt above left the child
  // waiting.
  expect(await codeOf(followUp, { beneficiaryId })).toBe("beneficiary/already-processed");

  await reject({ rejectedType: "OTHER", rejectedReason: "Page 2 is missing" });
  expect(backend.db.beneficiaries.get(beneficiaryId)).toMatchObject({
    status: "REJECTED",
    rejectedReason: "Page 2 is missing",
    rejectedById: backend.userByEmail("admin@demo.example")?.id,
  });
  // Once rejected, a beneficiary can't simply be accepted. This differs from papers, whose
  // decisions can be taken back.
  expect(await codeOf("AdminBeneficiaryProofsViewAccept", { beneficiaryId })).toBe(
    "beneficiary/already-processed",
  );
  expect(await codeOf(followUp, { beneficiaryId })).toBeUndefined();
  const told = backend.db.notifications.where(
    ({ targetId, userId }) => targetId === beneficiaryId && userId === employee().id,
  );
  // Only the last two are compared, so earlier notifications about the same child don't matter.
  expect(told.map(({ type }) => type).slice(-2)).toEqual([
    "BENEFICIARY_REJECTED",
    "BENEFICIARY_REJECTED_FOLLOW_UP",
  ]);
  // One mail for the rejection and one for the reminder.
  expect(mailsToEmployee()).toHaveLength(2);
});

test.each(["employee", "other-company"])("%s decides on nothing", async (account) => {
  wait();
  const by = await visit(app, account);
  const proofFileId = "proof-salary";
  // Any error will do, since the two accounts may be refused for different reasons. The statuses
  // below show that nothing was changed.
  expect(await codeOf("AdminBeneficiaryProofsViewAccept", { beneficiaryId }, by)).toBeDefined();
  expect(await codeOf("AdminUsersProofsViewApprove", { proofFileId }, by)).toBeDefined();
  expect(backend.db.beneficiaries.get(beneficiaryId)?.status).toBe("PENDING");
  // The status this paper has in the demo data, which the approval would have changed.
  expect(backend.db.proofFiles.get(proofFileId)?.status).toBe("REJECTED");
});

test("administrators don't vouch for their own family", async () => {
  wait();
  const { id } = backend.userByEmail("admin@demo.example")!;
  // Makes the administrator the child's parent, so the one who decides is also the one who asks.
  backend.db.beneficiaries.update(beneficiaryId, { userId: id });
  expect(await codeOf("AdminBeneficiaryProofsViewAccept", { beneficiaryId })).toBe(
    "beneficiary/cannot-validate-self-beneficiary",
  );
});

test("a decision on a paper can be taken back, and leaves no old reason behind", async () => {
  const proofFileId = "proof-salary";
  const paper = () => backend.db.proofFiles.get(proofFileId);
  // The paper starts out rejected, so this approval already reverses a decision, and the rejection
  // below reverses it again.
  await run("AdminUsersProofsViewApprove", { proofFileId });
  expect(paper()).toMatchObject({ status: "APPROVED", replacedAt: null });
  expect(paper()?.metadata).not.toHaveProperty("rejectReason");
  await run("AdminUsersProofsViewReject", { proofFileId, rejectReason: "ERRORED" });
  expect(paper()).toMatchObject({ status: "REJECTED", metadata: { rejectReason: "ERRORED" } });
  // Each of the two decisions sends its own mail.
  expect(mailsToEmployee()).toHaveLength(2);
});

test("a paper that opened a paid event stays approved", async () => {
  const { db } = backend;
  // Any session with a price above 0 serves, because free tickets don't hold a paper in place.
  const session = db.gatheringSessions.find(({ prices }) => prices.some(({ price }) => price > 0))!;
  const price = session.prices.find((one) => one.price > 0)!;
  const gathering = db.gatherings.get(session.gatheringId)!;
  // Gives the employee an accepted registration with a ticket at that price, which is what counts
  // as having paid.
  session.registrations = [
    {
      __typename: "GatheringSessionRegistration",
      id: "registration",
      userId: employee().id,
      status: "ACCEPTED",
      updatedAt: session.sessionStart,
      tickets: [{ __typename: "GatheringSessionTicket", id: "ticket", priceId: price.id }],
    },
  ];
  const reject = () =>
    run("AdminUsersProofsViewReject", { proofFileId: "proof-taxInvoice", rejectReason: "INVALID" });
  // Invites only people whose papers prove a familyQuotient of at least 1, so the invitation rests
  // on the tax paper.
  gathering.access = {
    __typename: "GatheringAccess",
    id: "access",
    mode: "TARGETED",
    frozen: false,
    users: null,
    isExclusionMode: null,
    guestIds: null,
    allowedUsersQueryFilter: {
      filterType: "user",
      proofFilesMetadata: {
        type: "json",
        path: ["taxInvoice_familyQuotient"],
        op: { type: "number", gte: 1 },
      },
    },
  };
  // The message carries the event's name, which tells the administrator what stands in the way.
  expect(await reject()).toEqual({
    code: "proof-file/has-used-gathering-event",
    message: gathering.name,
  });
  expect(db.proofFiles.get("proof-taxInvoice")?.status).toBe("APPROVED");
  // With everyone invited, the employee keeps the event without the paper, and the same rejection
  // goes through.
  gathering.access = { ...gathering.access, mode: "ALLOW_ALL" };
  expect(await reject()).toBeUndefined();
});

test("a paper that a used allowance rests on stays approved", async () => {
  const { db } = backend;
  const reject = () =>
    run("AdminUsersProofsViewReject", { proofFileId: "proof-taxInvoice", rejectReason: "INVALID" });
  // The demo data must hold a grant of which something has been spent, as an unused one would not
  // show the rule.
  const grant = db.subventionGrants.find(
    ({ userId, amountConsumed }) => userId === employee().id && amountConsumed > 0,
  )!;
  const allowance = db.subventions.get(grant.subventionId)!;
  db.audiences.insert({
    __typename: "CohortUser",
    id: "modest",
    companyId: allowance.companyId,
    query: { companyMembership: { proofFiles: [{ key: "taxInvoice_familyQuotient", gte: 1 }] } },
    metadata: { selectionMode: "FILTER" },
  });
  // From here on the allowance is meant only for people with a proven familyQuotient, which ties
  // the spent grant to the paper.
  allowance.audienceId = "modest";
  expect(await reject()).toEqual({
    code: "proof-file/has-used-subvention",
    message: allowance.name,
  });
  const paper = db.proofFiles.get("proof-taxInvoice")!;
  // The refused rejection must leave no trace, neither in the status nor in the mark of
  // replacement.
  expect(paper).toMatchObject({ status: "APPROVED", replacedAt: null });

  // An older paper proves the same, and counts again.
  const older = { ...paper, id: "older", createdAt: "2020-01-01T00:00:00.000Z" };
  // Inserted as already replaced, as it would be had the newer paper been approved after it.
  db.proofFiles.insert({ ...older, replacedAt: paper.createdAt });
  expect(await reject()).toBeUndefined();
  // Rejecting the newer paper clears the mark on this one, so its values keep the employee in the
  // audience.
  expect(db.proofFiles.get("older")?.replacedAt).toBeNull();
});
