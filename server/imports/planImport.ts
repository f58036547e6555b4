/*
 * Decides what an import would do to a company's people and holds the work back until it is asked
 * for. Each row is read, matched to a person, checked, and then put on one list of the recap.
 * Beside the recap grows a list of closures, which alone write to the database, and only when
 * apply is called. A plan can therefore be shown and dropped without a trace. Rows depend on those
 * before them, through the identifiers already seen and the addresses already claimed, so they
 * must be handled in file order.
 */
import type { ImportTable } from "../../core/imports/importTable";
import type { Context } from "../context";
import { ApiError } from "../errors";
import { addMember } from "../people/newMember";
import type { MembershipRecord, UserRecord } from "../people/records";
import { fold } from "../query/text";
import { importFieldsOf } from "./importFields";
import { peopleIndex } from "./peopleIndex";
import { halfAddresses, keepValues, valuesOf } from "./personValues";
import { emptyRecap, type ImportRecap, type Values } from "./recap";
import { rowReader, type ReadRow } from "./readRow";
import type { ImportRecord } from "./records";

export interface ImportPlan {
  /**
   * Filled while planning, so it is complete before apply has run.
   */
  recap: ImportRecap;
  /** Somebody who is there already would be changed. */
  touchesMembers: boolean;
  /** Does all that the recap says. Nothing of it can be refused any more. */
  apply: () => void;
}

type Moment = Pick<Context, "db" | "now">;

/**
 * The keys are names of row values, the texts the reason codes given when such a value is empty.
 */
const required = {
  email: "MISSING_EMAIL_FIELD",
  firstName: "MISSING_FIRSTNAME_FIELD",
  lastName: "MISSING_LASTNAME_FIELD",
};

const text = (value: unknown) => (typeof value === "string" ? value : undefined);
/**
 * Folded, so that names from the file and names from the records can be compared as one text.
 */
const nameOf = (...names: unknown[]) => fold(names.map(String).join(" "));

/**
 * Decides about every row of a file before anything is changed. `protectedIds` are the people who ask
 * for it: nobody shuts themselves out. An import that waited for a word has a recap, and shuts out
 * nobody by their absence whom it didn't show: they may have come since.
 */
export const planImport = (
  context: Moment,
  { companyId, type, request, recap: shown }: ImportRecord,
  table: ImportTable,
  protectedIds: Set<string>,
): ImportPlan => {
  const { db, now } = context;
  const company = db.companies.get(companyId);
  // An import without a request has no mapping to read rows by, so it is refused like an unknown
  // company.
  if (!company || !request) throw new ApiError("import/not-found");
  const recap = emptyRecap();
  // Work to be done later, in the order it was decided. Planning itself must not write to the
  // database.
  const changes: (() => void)[] = [];
  // Built once for each plan, because it also remembers which addresses earlier rows have claimed.
  const people = peopleIndex(db, companyId, request.uid.field);
  const readRow = rowReader(table, request, importFieldsOf(company), now());
  // Holds the id of a person who was found, or else the identifier in lower case. Refused rows are
  // entered too.
  const seen = new Set<string>();
  const refusedNames = new Set<string>();

  // What stands in the records wins over the file. If the file has no e-mail value, the identifier
  // serves when people are found by address.
  const identityOf = ({ index, values, uid }: ReadRow, user?: UserRecord) => ({
    rowIndex: index,
    email: user?.email ?? text(values.email) ?? (request.uid.field === "email" ? uid : undefined),
    firstName: user?.firstName ?? text(values.firstName),
    lastName: user?.lastName ?? text(values.lastName),
  });
  // The name is remembered so that the closing pass of a global update doesn't shut out somebody
  // whose row was refused.
  const refuse = (row: ReadRow, user?: UserRecord) => {
    refusedNames.add(nameOf(row.values.firstName, row.values.lastName));
    recap.error.push({ ...identityOf(row, user), reasons: row.reasons });
  };

  const add = (row: ReadRow) => {
    const { email, firstName, lastName } = row.values;
    recap.add.push({ ...identityOf(row), ...row.values });
    // The membership must exist before the other values can be kept on it, so both steps share one
    // closure. Only rows without reasons get here, which means the three identity values are
    // filled.
    changes.push(() => {
      const identity = {
        email: String(email),
        firstName: String(firstName),
        lastName: String(lastName),
      };
      const membership = addMember(context, companyId, identity);
      const user = db.users.get(membership.userId);
      if (user) keepValues(context, user, membership, row.values);
    });
  };
  const update = (row: ReadRow, user: UserRecord, membership: MembershipRecord) => {
    const before = valuesOf(user, membership);
    const changed: Values = {};
    // By the address they were found, however it is written; and no administrator demotes themselves.
    const isKept = (key: string) =>
      (key === "email" && type === "USERS_UPSERT") ||
      (key === "companyMembership_role" && protectedIds.has(user.id));
    // A custom field that was never set counts as null. A cell that repeats the stored value is
    // left out, so a row with nothing new makes no entry among the updates.
    for (const [key, value] of Object.entries(row.values))
      if (value !== (before[key] ?? null) && !isKept(key)) changed[key] = value;
    if (Object.keys(changed).length) {
      const old = Object.fromEntries(
        Object.keys(changed).map((key) => [key, before[key] ?? null] as const),
      );
      recap.update.push({ id: user.id, ...identityOf(row, user), old, new: changed });
      changes.push(() => keepValues(context, user, membership, changed));
    }
    // A global update brings back a deactivated member whom it names, even if no value differs.
    // The same person may then stand under both update and activate.
    if (type === "USERS_UPSERT" && membership.deactivatedAt) {
      recap.activate.push(identityOf(row, user));
      changes.push(() => db.memberships.update(membership.id, { deactivatedAt: null }));
    }
  };
  const deactivate = (
    user: UserRecord,
    membership: MembershipRecord,
    row: ImportRecap["deactivate"][number],
  ) => {
    recap.deactivate.push(row);
    // Fixed while planning, so the stored moment is that of the decision and not of apply.
    const deactivatedAt = now().toISOString();
    changes.push(() => db.memberships.update(membership.id, { deactivatedAt }));
  };

  /** Whatever speaks against a row besides the cells that could not be read. */
  const check = (row: ReadRow, user: UserRecord | undefined, membership?: MembershipRecord) => {
    const { reasons, values, uid } = row;
    const against = (code: string, field: string = request.uid.field) =>
      reasons.push({ code, field });
    // These two types can create people and so need all three identity fields. The others must
    // only name somebody who is there.
    const mayAdd = type === "USERS_ADD" || type === "USERS_UPSERT";
    if (mayAdd) {
      for (const [field, code] of Object.entries(required))
        if (!values[field]) against(code, field);
    } else if (!uid) against("MISSING_UID_FIELD");

    const id = user?.id ?? uid.toLowerCase();
    // An empty or unreadable identifier already has its own reason, so it is not called a
    // duplicate as well.
    const isReadable = uid && !reasons.some(({ field }) => field === request.uid.field);
    if (isReadable && (seen.has(id) || people.isShared(uid))) against("DUPLICATE_UID");
    seen.add(id);

    // The index can find people of other companies by id or address. They come without a
    // membership here, which tells them apart from people nobody knows.
    if (user && !membership) against("NOT_PART_OF_COMPANY");
    else if (user && type === "USERS_ADD") against("USER_ALREADY_EXISTS");
    else if (uid && !user && !mayAdd) against("USER_NOT_FOUND");

    if (type === "USERS_DEACTIVATE" && user && membership) {
      if (protectedIds.has(user.id)) against("CANNOT_SELF_DEACTIVATE");
      else if (membership.deactivatedAt) against("USER_ALREADY_DEACTIVATED");
    }
    // A claim stays in the index for the rows that follow, so a row that already has a reason must
    // not make one. If two rows give different people the same free address, the first gets it and
    // the second is refused.
    if (type === "USERS_UPDATE" && user && values.email && !reasons.length) {
      if (people.claimEmail(String(values.email), user.id)) return;
      against("EMAIL_ALREADY_USED", "email");
    }
    // The row is laid over what is stored: a lone postcode is fine if street and country are there
    // already. An address the row doesn't touch is not held against it.
    const all = user && membership ? { ...valuesOf(user, membership), ...values } : values;
    for (const address of halfAddresses(all))
      if (Object.keys(values).some((key) => key.startsWith(address)))
        against("INVALID_ADDRESS", `${address}_address1`);
  };

  for (const cells of table.rows) {
    const row = readRow(cells);
    const user = people.find(row.uid);
    const membership =
      user?.companyId === companyId ? db.memberships.get(user.membershipId) : undefined;
    // Adds its findings to row.reasons, so it must run before the row is sorted below.
    check(row, user, membership);
    // Of other companies' people the file's own words are shown.
    if (row.reasons.length) refuse(row, membership && user);
    else if (!user || !membership) add(row);
    else if (type === "USERS_DEACTIVATE") deactivate(user, membership, identityOf(row, user));
    else update(row, user, membership);
  }

  // A global update tells who is there. Whoever may only be misspelt in it stays.
  if (type === "USERS_UPSERT") {
    // On a first reading there is no earlier recap and no such limit. On confirmation, only ids
    // from the recap that was shown may still be deactivated.
    const agreed = shown && new Set(shown.deactivate.map(({ id }) => id));
    for (const user of db.users.where((one) => one.companyId === companyId)) {
      const { id, email, firstName, lastName } = user;
      const membership = db.memberships.get(user.membershipId);
      // A row names somebody by identifier, even when it was refused, or by the folded name on a
      // refused row.
      const isMeant = seen.has(id) || refusedNames.has(nameOf(firstName, lastName));
      const stays = isMeant || protectedIds.has(id) || (agreed && !agreed.has(id));
      if (membership && !membership.deactivatedAt && !stays)
        deactivate(user, membership, { id, email, firstName, lastName });
    }
  }

  return {
    recap,
    touchesMembers: recap.update.length + recap.activate.length + recap.deactivate.length > 0,
    // Runs the closures in file order, with the deactivations of absent people last. Each call
    // would run them all again, so a plan is to be applied once.
    apply: () => {
      for (const change of changes) change();
    },
  };
};
