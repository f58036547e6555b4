/*
 * Turns the grants of an allowance into the rows of its table of grantees. Both exports let
 * newcomers in first, so that people who have just joined the audience have a grant before the
 * grants are read. Holders are then sorted by name, and each becomes a row with its family
 * members. A page is filtered and cut before its rows are built.
 */
import type { Context } from "../context";
import type { Database } from "../database";
import type { UserRecord } from "../people/records";
import { listOf, type ListArgs } from "../query/list";
import { admitNewcomers } from "./newcomers";
import type { AllowanceRecord, GrantRecord } from "./records";

interface GranteeArgs extends ListArgs {
  filter?: { search?: string | null; hasConsumed?: boolean | null } | null;
}

interface Holder {
  node: UserRecord;
  grant: GrantRecord;
}

/** By their names, as people look for somebody. */
const byName = (a: Holder, b: Holder) =>
  a.node.lastName.localeCompare(b.node.lastName, "fr") ||
  a.node.firstName.localeCompare(b.node.firstName, "fr");

const holdersOf = (db: Database, { id }: AllowanceRecord): Holder[] =>
  db.subventionGrants
    .by("subventionId", id)
    .flatMap((grant) => {
      // A grant whose user is gone gives no row and is missing from the total too.
      const node = db.users.get(grant.userId);
      return node ? [{ node, grant }] : [];
    })
    .toSorted(byName);

/** The person and the family who count. */
const granteesOf = (db: Database, { id, granteeIds }: GrantRecord) =>
  granteeIds.flatMap((granteeId) => {
    // The ids of employees and of family members share one list, so both tables are tried; an id
    // found in neither is left out.
    const target = db.users.get(granteeId) ?? db.beneficiaries.get(granteeId);
    return target
      ? [{ __typename: "SubventionGrantee" as const, id: `${id}-${granteeId}`, target }]
      : [];
  });

const rowOf = (db: Database, { node, grant }: Holder) => ({
  node,
  grantees: granteesOf(db, grant),
  amountConsumed: grant.amountConsumed,
  quantityConsumed: grant.quantityConsumed,
});

export type GranteeRow = ReturnType<typeof rowOf>;

/** Who holds an allowance, with whom, and what each has used of it. */
export const granteeRows = (context: Context, allowance: AllowanceRecord): GranteeRow[] =>
  holdersOf(context.db, admitNewcomers(context, allowance)).map((one) => rowOf(context.db, one));

/** One page of them, chosen and sorted as the table asks. */
export const granteePage = (context: Context, allowance: AllowanceRecord, args: GranteeArgs) => {
  const { totalCount, edges } = listOf(
    holdersOf(context.db, admitNewcomers(context, allowance)),
    args,
    {
      search: ({ node }) => [node.firstName, node.lastName, node.email],
      // Either figure is enough: 0 cents with 1 article counts as used.
      hasConsumed: ({ grant }) => grant.amountConsumed > 0 || grant.quantityConsumed > 0,
      firstName: ({ node }) => node.firstName,
      email: ({ node }) => node.email,
      amountConsumed: ({ grant }) => grant.amountConsumed,
    },
  );
  // Here `node` is still a holder; spreading the row puts the person in its place.
  return {
    totalCount,
    edges: edges.map(({ cursor, node }) => ({ cursor, ...rowOf(context.db, node) })),
  };
};
