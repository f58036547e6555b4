/*
 * Signs in as the demo employee on a fresh backend, sends GraphQL operations through ask, and
 * settles waiting requests by calling decideFamily directly. The outcome is then read from the
 * stores, the outbox or an audience check. Because beforeEach replaces both backend and ask, the
 * helpers below are functions that look things up when called. A value kept from one test would
 * belong to a backend that is gone.
 */
import { beforeEach, expect, test } from "vitest";
import type { UsersArgsFilter } from "../../core/graphql/types.generated";
import { grantOf } from "../allowances/grants";
import { createApp } from "../app";
import { Backend } from "../backend";
import type { Decision } from "../decisions";
import { isInAudience } from "../targeting/audience";
import { visit } from "../testing";
import { operation } from "../testingOperations";
import { decideFamily } from "./decide";

let backend: Backend;
let ask: Awaited<ReturnType<typeof visit>>["ask"];
beforeEach(async () => {
  backend = new Backend({ instant: true });
  ({ ask } = await visit(createApp(backend), "employee"));
});

/**
 * Looked up on each call, so the record comes from the current test's backend. The assertion
 * relies on the demo data holding this address.
 */
const employee = () => backend.userByEmail("employee@demo.example")!;
/**
 * Hands decideFamily the stores, clock and outbox of the running backend, without a GraphQL
 * request or an administrator's session. Mails sent by a decision therefore land in the same
 * outbox that the tests count.
 */
const decide = (id: string, decision: Decision) =>
  decideFamily(
    {
      db: backend.db,
      now: backend.clock.now,
      later: backend.clock.later,
      outbox: backend.outbox,
    },
    id,
    decision,
  );
/**
 * Asks whether the employee falls under a filter, using an audience that is built on the spot and
 * never inserted. The same query can be asked before and after a decision, and a changed answer
 * then comes from the records.
 */
const isMeant = (query: UsersArgsFilter) =>
  isInAudience({ db: backend.db, now: backend.clock.now }, employee(), employee().companyId!, {
    __typename: "CohortUser",
    id: "audience",
    companyId: employee().companyId!,
    query,
    metadata: { selectionMode: "FILTER" },
  });

/**
 * Keeps a ten-byte upload and gives its id. The id is the number of files held so far, so two
 * calls differ only because the first file is on record before the second is counted. The type and
 * the owner are parameters because the proof rules are tested on both.
 */
const file = (type: string, userId = employee().id) =>
  backend.uploads.keep(
    {
      id: `file-${backend.db.files.all().length}`,
      originalName: "scan.pdf",
      mimetype: "application/pdf",
      type,
      createdAt: backend.clock.now().toISOString(),
      companyId: employee().companyId,
      userId,
    },
    new Uint8Array(10),
  ).id;

/**
 * Uploads a new proof on each call, so two calls never describe the same request. A test that
 * repeats a request must keep one result and send it twice.
 */
const nina = () => ({
  firstName: "Nina",
  lastName: "Rousseau",
  birthDate: "2024-05-02",
  relationship: "CHILD",
  proofIds: [file("BENEFICIARY_PROOF")],
});
const declare = (input: object) =>
  ask(operation("createBeneficiary"), { userId: employee().id, input });
/**
 * Only the first error counts, and an answer without errors gives undefined.
 */
const codeOf = ({ errors }: Awaited<ReturnType<typeof ask>>) => errors?.[0]?.extensions.code;
/**
 * Takes the first "id" in the serialized answer, at whatever depth: {"a":{"id":"x"},"id":"y"}
 * gives x. The operation must therefore select the wanted record's id before any other.
 */
const idOf = (answer: Awaited<ReturnType<typeof ask>>): string => {
  expect(answer.errors).toBeUndefined();
  return /"id":"([^"]+)"/.exec(JSON.stringify(answer.data))![1]!;
};

test("the company's address hears of each request that begins to wait", async () => {
  const company = backend.db.companies.get(employee().companyId)!;
  const told = () => backend.outbox.mails.filter(({ to }) => to === company.email).length;
  // The relationship is split off because the updates below are sent without it, while the
  // declaration needs it.
  const { relationship, ...named } = nina();
  const input = { ...named, relationship };
  const id = idOf(await declare(input));
  // The same input again, proof included, stands for a repeated call. It must not cause a second
  // mail.
  await declare(input);
  const change = (birthDate: string) =>
    ask(operation("updateBeneficiary"), { beneficiaryId: id, input: { ...named, birthDate } });
  await change("2024-05-03");
  // One mail for a declaration, its repeat and a change made while the request was still waiting.
  expect(told()).toBe(1);
  decide(id, { accept: true });
  // The request had been settled, so this change makes it wait anew and the count goes from 1 to
  // 2.
  await change("2024-05-04");
  expect(told()).toBe(2);
});

test("a child counts for audiences once accepted, and no longer once changed", async () => {
  // The first data's children are as old each year.
  for (const { id } of backend.db.beneficiaries.where(({ userId }) => userId === employee().id))
    backend.db.beneficiaries.update(id, { birthDate: "2013-01-01" });
  // Born in 2023 or later. The children already on record were just set to 2013, so only Nina,
  // born in 2024, can make this match.
  const toddlers: UsersArgsFilter = {
    beneficiaries: {
      SOME: { relationship: { is: "CHILD" }, birthDate: { gte: new Date("2023-01-01") } },
    },
  };
  const input = nina();
  const id = idOf(await declare(input));
  expect(isMeant(toddlers)).toBe(false);
  decide(id, { accept: true });
  expect(isMeant(toddlers)).toBe(true);
  expect(backend.db.notifications.find(({ targetId }) => targetId === id)).toMatchObject({
    type: "BENEFICIARY_ACCEPTED",
    userId: employee().id,
  });

  // The new birth date still fits the filter, so the lost match below must come from the
  // acceptance being gone and not from the date.
  const changes = { ...input, relationship: undefined, birthDate: "2025-05-02" };
  await ask(operation("updateBeneficiary"), { beneficiaryId: id, input: changes });
  expect(isMeant(toddlers)).toBe(false);
});

test("a child who is taken back and declared anew adds one share to an allowance, not two", async () => {
  const { db } = backend;
  const allowance = db.subventions.find(({ name }) => name === "Chèque culture")!;
  // With CHILD among the grantees, an accepted child adds to the employee's own share.
  allowance.granteesTypes = ["USER", "CHILD"];
  // The query comes first, so that whatever reading the allowances settles is stored before the
  // grant is read. Without a grant the result is undefined.
  const shares = async () => {
    await ask("{ viewer { subventions { id } } }");
    return grantOf(db, allowance.id, employee().id)?.granteeIds.length;
  };
  const before = (await shares())!;
  // Declares Nina with a new proof each time, so the second call is a new declaration and not a
  // repeat of the first.
  const accepted = async () => {
    const id = idOf(await declare(nina()));
    decide(id, { accept: true });
    return id;
  };
  const id = await accepted();
  expect(await shares()).toBe(before + 1);
  await ask(
    "mutation ($id: ID!) { beneficiaryDelete(beneficiaryId: $id) { beneficiary { id } } }",
    {
      id,
    },
  );
  // Checked between the two declarations. Otherwise a share that stayed behind could not be told
  // from one added anew.
  expect(await shares()).toBe(before);
  await accepted();
  expect(await shares()).toBe(before + 1);
});

const partner = { relationship: "PARTNER", firstName: "Sam", birthDate: "1990-01-01" };

// The changes are functions because they upload files and read the backend, which exists only once
// beforeEach has run. Each row alters one aspect of an otherwise valid declaration, so the code it
// expects can be traced to that aspect.
test.each<[what: string, changes: () => object, code: string]>([
  ["no proof", () => ({ proofIds: [] }), "beneficiary/proofs-required"],
  ["blanks for a name", () => ({ firstName: "  " }), "validation-error"],
  ["a birth to come", () => ({ birthDate: "2099-01-01" }), "validation-error"],
  ["a proof of another kind", () => ({ proofIds: [file("PROOF_FILE")] }), "validation-error"],
  [
    "another's proof",
    () => ({ proofIds: [file("BENEFICIARY_PROOF", "user-2")] }),
    "validation-error",
  ],
  [
    "a child who is there",
    () => ({
      firstName: "léa",
      birthDate: backend.db.beneficiaries.get("beneficiary-lea")?.birthDate,
    }),
    "beneficiary/duplicate-beneficiary",
  ],
  ["a second partner", () => ({ ...partner, firstName: "Alex" }), "beneficiary/concurrent-partner"],
])("%s is refused and leaves nothing behind", async (_what, changes, code) => {
  // Declares a partner first, so that the row with a second partner has one to collide with. The
  // other rows are refused with or without it.
  await declare({ ...nina(), ...partner });
  // Counted after the partner is in, so the length below shows whether the refused call added a
  // record.
  const before = backend.db.beneficiaries.all().length;
  expect(codeOf(await declare({ ...nina(), ...changes() }))).toBe(code);
  expect(backend.db.beneficiaries.all()).toHaveLength(before);
});

test("a company that keeps households itself lets employees change none", async () => {
  const { beneficiary } = backend.db.companies.get(employee().companyId)!.featureConfig;
  // Changes the stored company's settings in place. The backend is rebuilt for the next test, so
  // nothing needs to be put back.
  Object.assign(beneficiary, { canUpdateChildren: false, canUpdatePartner: false });
  expect(codeOf(await declare(nina()))).toBe("company/role-admin-required");
  const beneficiaryId = "beneficiary-lea";
  expect(codeOf(await ask(operation("deleteBeneficiary"), { beneficiaryId }))).toBe(
    "company/role-admin-required",
  );
});

/**
 * Finds a kind of paper by name within the employee's company, since another company may use the
 * same name.
 */
const kind = (name: string) =>
  backend.db.proofFileConfigs.find(
    (one) => one.name === name && one.companyId === employee().companyId,
  )!.id;
/**
 * A valid paper with a new file on each call. The tests expect a familyQuotient of 15,000, which
 * is 30,000 divided by 2, although the input claims 1.
 */
const taxNotice = () => ({
  companyConfigId: kind("taxInvoice"),
  name: "Avis 2026",
  // What is computed from the others is not the sender's to say.
  metadata: { referenceTaxIncome: 30_000, sharesNumber: 2, familyQuotient: 1, rejectReason: "x" },
  fileIds: [file("PROOF_FILE")],
});
const create = (input: object) =>
  ask(operation("UserProofsCreateProofFile"), {
    input: { ...input, companyId: employee().companyId },
  });

test("a paper counts for audiences once approved, in place of the older one", async () => {
  // Both ends are included, so earning(15_000, 15_000) matches that one value and would miss the 1
  // that the sender gave.
  const earning = (gte: number, lte: number): UsersArgsFilter => ({
    companyMembership: { proofFiles: [{ key: "taxInvoice_familyQuotient", gte, lte }] },
  });
  const input = taxNotice();
  const id = idOf(await create(input));
  // The same file ids on a paper that is still CREATED lead back to that paper, so a repeated call
  // adds no second one.
  expect(idOf(await create(input))).toBe(id);
  // A created paper has not been sent yet, so there is nothing to decide on until it is submitted.
  expect(() => decide(id, { accept: false })).toThrow("Nothing waits");
  await ask(operation("UserProofsSubmitProofFile"), { proofFileId: id });
  // Submitted but not approved: the value is stored, yet it doesn't count.
  expect(isMeant(earning(15_000, 15_000))).toBe(false);
  decide(id, { accept: true });
  expect(isMeant(earning(15_000, 15_000))).toBe(true);
  // The approval also marks the older tax paper from the demo data, which proved the same.
  expect(backend.db.proofFiles.get("proof-taxInvoice")?.replacedAt).not.toBeNull();
  // An approved paper is closed to its owner, so it can't be deleted any more.
  expect(codeOf(await ask(operation("UserProofsDeleteProofFile"), { proofFileId: id }))).toBe(
    "proof-file/already-processed",
  );
});

test("the company's address hears of a paper when it is sent, and again once it is corrected", async () => {
  const company = backend.db.companies.get(employee().companyId)!;
  const told = () => backend.outbox.mails.filter(({ to }) => to === company.email).length;
  const id = idOf(await create(taxNotice()));
  // Creating alone sends nothing, as the employee may still change the paper.
  expect(told()).toBe(0);
  await ask(operation("UserProofsSubmitProofFile"), { proofFileId: id });
  // The second call finds the paper PENDING already. It succeeds but sends no mail, so the count
  // stays at 1.
  await ask(operation("UserProofsSubmitProofFile"), { proofFileId: id });
  expect(told()).toBe(1);
  decide(id, { accept: false, reason: "UNREADABLE" });
  await ask(operation("UserProofsUpdateProofFile"), { input: { ...taxNotice(), proofFileId: id } });
  expect(told()).toBe(2);
});

test("a rejected paper tells why, and goes back for review with its correction", async () => {
  const refused = taxNotice();
  const id = idOf(await create(refused));
  await ask(operation("UserProofsSubmitProofFile"), { proofFileId: id });
  decide(id, { accept: false, reason: "UNREADABLE" });
  expect(backend.db.proofFiles.get(id)).toMatchObject({
    status: "REJECTED",
    metadata: { rejectReason: "UNREADABLE" },
  });
  await ask(operation("UserProofsUpdateProofFile"), { input: { ...taxNotice(), proofFileId: id } });
  // The correction names a new file, so no paper uses the first one any longer and its content is
  // erased.
  expect(refused.fileIds.map((fileId) => backend.uploads.read(fileId))).toEqual([undefined]);
  expect(backend.db.proofFiles.get(id)).toMatchObject({
    status: "PENDING",
    metadata: { familyQuotient: 15_000 },
  });
  // The metadata is replaced as a whole by the correction, so the old reason goes with it.
  expect(backend.db.proofFiles.get(id)?.metadata).not.toHaveProperty("rejectReason");
});

test.each<[what: string, changes: () => object]>([
  ["no file", () => ({ fileIds: [] })],
  ["six files", () => ({ fileIds: Array.from({ length: 6 }, () => file("PROOF_FILE")) })],
  ["a required value missing", () => ({ metadata: { sharesNumber: 2 } })],
  [
    "blanks for a required text",
    () => {
      // Makes every field of this kind required, the comment included. The single blank sent for
      // it is read as no value, which breaks that rule.
      const id = kind("taxInvoice");
      const fields = backend.db.proofFileConfigs.get(id)!.fields;
      backend.db.proofFileConfigs.update(id, {
        fields: fields.map((field) => ({ ...field, required: true })),
      });
      return { metadata: { referenceTaxIncome: 1, sharesNumber: 2, comment: " " } };
    },
  ],
  ["text for a number", () => ({ metadata: { referenceTaxIncome: "a", sharesNumber: 2 } })],
  [
    "a school certificate of nobody",
    () => ({
      companyConfigId: kind("schoolCertificate"),
      metadata: { issueDate: "2026-09-01T06:00:00.000Z" },
    }),
  ],
])("a paper with %s is refused", async (_what, changes) => {
  // The content is checked before the insert, so a refused paper must leave the count as it was.
  const before = backend.db.proofFiles.all().length;
  expect(codeOf(await create({ ...taxNotice(), ...changes() }))).toBe("validation-error");
  expect(backend.db.proofFiles.all()).toHaveLength(before);
});

test("a household and its papers are the employee's own", async () => {
  const { ask: colleague } = await visit(createApp(backend), "new");
  const proofFileId = "proof-salary";
  const beneficiaryId = "beneficiary-lea";
  // The colleague names ids that exist. The answers are the same "not found" codes as for missing
  // records, so they don't reveal that the records are there.
  const codes = await Promise.all([
    colleague(operation("UserAccountProofsView"), { userId: employee().id }),
    colleague(operation("UserProofsDeleteProofFile"), { proofFileId }),
    colleague(operation("deleteBeneficiary"), { beneficiaryId }),
  ]);
  expect(codes.map(codeOf)).toEqual([
    "user/not-found",
    "proof-file/not-found",
    "beneficiary/not-found",
  ]);
});

test.each([
  "ViewerBeneficiaries",
  "UserAccountProofsView",
  "UserAccountProofsViewCompanyUserProof",
])("%s answers every field that its screen selects", async (name) => {
  // A resolver that throws while one of the selected fields is answered shows up in errors, even
  // if the rest of the data arrives.
  expect((await ask(operation(name), { userId: employee().id })).errors).toBeUndefined();
});
