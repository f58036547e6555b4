/*
 * Turns the stored criteria of an event into a function that tells whether a user meets them.
 * Reading walks the tree of filters once, refuses what is malformed and leaves a chain of small
 * tests; only then are people put to them. A mistake in a filter thus shows when it is read, not
 * when someone happens to reach that part. Nodes may hold other nodes, so reading a node and
 * reading a list call each other.
 */
import type { Context } from "../context";
import type { Database } from "../database";
import { proofValuesOf } from "../family/proofValues";
import type { BeneficiaryRecord } from "../family/records";
import type { MembershipRecord, UserRecord } from "../people/records";
import { isRecord } from "../query/fields";
import { invalid, readOperation, type Test } from "./operations";

interface Person {
  user: UserRecord;
  membership: MembershipRecord | undefined;
  household: BeneficiaryRecord[];
  proofs: Record<string, unknown>;
}
type PersonTest = (person: Person) => boolean;

/**
 * An empty list is met by everyone, which is why a filter without criteria lets all people in.
 */
const all =
  (tests: PersonTest[]): PersonTest =>
  (person) =>
    tests.every((test) => test(person));

/** A condition on a value that is held by a key of the company's or of a paper's. */
const readKeyed = (input: unknown, now: Date, valuesOf: (person: Person) => object): PersonTest => {
  const path = isRecord(input) && Array.isArray(input.path) ? input.path : [];
  // The path must be a list of exactly one key; deeper paths are refused.
  if (!isRecord(input) || path.length !== 1) throw invalid("Not a path");
  const test = readOperation(input.op, now);
  // The map holds own entries only, so a key like "toString" finds nothing inherited. A missing
  // key gives undefined, and the operation decides what that means.
  return (person) => test(new Map(Object.entries(valuesOf(person))).get(String(path[0])));
};

/**
 * The names that a filter may ask about, besides the two keyed ones. Seniority and age hand over
 * the plain date; measuring it is left to the operation. Without a membership its values are
 * undefined.
 */
const userValues: Record<string, (person: Person) => unknown> = {
  id: ({ user }) => user.id,
  status: ({ user }) => user.status,
  contract: ({ membership }) => membership?.contract,
  worksite: ({ membership }) => membership?.worksite,
  role: ({ membership }) => membership?.role,
  seniority: ({ membership }) => membership?.joinedAt,
  age: ({ user }) => user.birthdate,
};

const readUserNode = (conditions: [string, unknown][], now: Date): PersonTest =>
  all(
    conditions.map(([name, operation]) => {
      if (name === "metadata")
        return readKeyed(operation, now, ({ membership }) => membership?.customFields ?? {});
      if (name === "proofFilesMetadata") return readKeyed(operation, now, ({ proofs }) => proofs);
      // `hasOwn` keeps inherited names such as "constructor" from passing as criteria.
      const read = Object.hasOwn(userValues, name) ? userValues[name] : undefined;
      if (!read) throw invalid(`No criterion "${name}"`);
      const test = readOperation(operation, now);
      return (person) => test(read(person));
    }),
  );

/**
 * Conditions on a household that stand side by side speak of the same child: "from 3" and "up to
 * 10" are not met by a baby and a teenager.
 */
const readHousehold = (nodes: Record<string, unknown>[], now: Date): PersonTest => {
  // The nodes of one call share a type, as `readAll` groups them by it and `readNode` passes a
  // single one. The first therefore speaks for all.
  const relationship = nodes[0]?.beneficiaryType;
  if (relationship !== "CHILD" && relationship !== "PARTNER") throw invalid("Not a beneficiary");
  const counts: Test[] = [];
  const ages: Test[] = [];
  for (const { age, count } of nodes) {
    if (count !== undefined) counts.push(readOperation(count, now));
    if (age !== undefined) ages.push(readOperation(age, now));
  }
  return ({ household }) => {
    // The count takes in all accepted relatives of the type, whatever their age, while the ages
    // must all fit one of them. With children of 2 and 14, "more than 1" and "from 12" are both
    // met.
    const related = household.filter((one) => one.relationship === relationship);
    return (
      counts.every((test) => test(related.length)) &&
      (ages.length === 0 || related.some(({ birthDate }) => ages.every((test) => test(birthDate))))
    );
  };
};

const readAll = (input: unknown, now: Date): PersonTest[] => {
  if (!Array.isArray(input) || !input.every(isRecord)) throw invalid("Not a list of filters");
  // Only plain household nodes are put together. One with its own `and` or `or` is read by itself,
  // so its conditions may be met by another child.
  const household = input.filter(
    ({ filterType, and, or }) => filterType === "beneficiary" && !and && !or,
  );
  const relationships = new Set(household.map(({ beneficiaryType }) => beneficiaryType));
  return [
    ...input.filter((node) => !household.includes(node)).map((node) => readNode(node, now)),
    ...[...relationships].map((relationship) =>
      readHousehold(
        household.filter(({ beneficiaryType }) => beneficiaryType === relationship),
        now,
      ),
    ),
  ];
};

const readNode = (node: unknown, now: Date): PersonTest => {
  if (!isRecord(node)) throw invalid("Not a filter");
  // What is left after these three keys are the node's own conditions. They, the `and` list and
  // the `or` list must all be met.
  const { filterType, and, or, ...conditions } = node;
  const tests = and == null ? [] : readAll(and, now);
  if (filterType === "beneficiary") tests.push(readHousehold([conditions], now));
  else if (filterType === "user") tests.push(readUserNode(Object.entries(conditions), now));
  else if (filterType !== "operation") throw invalid(`No filter "${String(filterType)}"`);
  // An empty `or` adds no condition; `some` on an empty list would turn everyone away. Each way is
  // read alone, so household conditions are not joined across them.
  if (Array.isArray(or) && or.length > 0) {
    const ways = or.map((one) => readNode(one, now));
    tests.push((person) => ways.some((test) => test(person)));
  }
  return all(tests);
};

/**
 * Household and proofs are getters, so they are looked up only when a criterion reads them, and
 * again at each reading.
 */
const personOf = (db: Database, user: UserRecord): Person => ({
  user,
  membership: db.memberships.get(user.membershipId),
  get household() {
    return db.beneficiaries.by("userId", user.id).filter(({ status }) => status === "ACCEPTED");
  },
  get proofs() {
    return proofValuesOf(db, user.id);
  },
});

/** Reads the stored criteria of an event's access once, to be asked of many people. */
export const readQueryFilter = ({ db, now }: Pick<Context, "db" | "now">, filter: unknown) => {
  // The clock is read once here, so everybody is measured against the same moment, however much
  // later they are asked.
  const test = readNode(filter, now());
  return (user: UserRecord): boolean => test(personOf(db, user));
};
