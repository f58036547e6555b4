interface Person {
  /** The person's row in the file, from 0; none for people whom the file doesn't name. */
  rowIndex?: string | number | null;
  email?: string | null;
  firstName?: string | null;
  lastName?: string | null;
}

interface RecapReason {
  code: string;
  field?: string | null;
}

interface ChangedPerson extends Person {
  id: string;
  old?: Record<string, unknown> | null;
  new?: Record<string, unknown> | null;
}

interface RefusedPerson extends Person {
  reasons?: RecapReason[] | null;
  code?: string | null;
}

/** What an import has done, or would do, person by person. A list that is absent is empty. */
export interface UserImportRecap {
  add?: (Person & Record<string, unknown>)[];
  activate?: Person[];
  deactivate?: Person[];
  update?: ChangedPerson[];
  updateMail?: ChangedPerson[];
  error?: RefusedPerson[];
  failure?: RefusedPerson[];
}

export type RecapUser = Person & {
  /** What is wrong, of a refused person. */
  field?: string | null;
};

export interface RecapChange extends Person {
  id: string;
  updatedKey: string;
  oldValue: unknown;
  newValue: unknown;
}

export interface ReasonGroup {
  reason: string;
  field: string | null | undefined;
  users: RecapUser[];
}

/** One for each field that changes. */
export const changesOf = ({ update = [], updateMail = [] }: UserImportRecap): RecapChange[] =>
  [...update, ...updateMail].flatMap(({ old, new: changed, ...person }) =>
    Object.entries(changed ?? {}).map(([updatedKey, newValue]) => ({
      ...person,
      updatedKey,
      newValue,
      oldValue: old?.[updatedKey] ?? "",
    })),
  );

/** The refused by what speaks against them; whoever has several reasons is in several groups. */
export const groupByReason = (people: RefusedPerson[] = []): ReasonGroup[] => {
  const groups = new Map<string, ReasonGroup>();
  for (const { reasons, code, ...person } of people) {
    if (!reasons?.length && code)
      // The row itself says who it is about, and consoles are read by others.
      console.error(`Import row ${person.rowIndex} was refused without a reason: ${code}`);
    for (const reason of reasons ?? []) {
      const group = groups.get(reason.code) ?? {
        reason: reason.code,
        field: reason.field,
        users: [],
      };
      group.users.push({ ...person, field: reason.field });
      groups.set(reason.code, group);
    }
  }
  return [...groups.values()];
};

export const countRows = (people: Person[]): number =>
  new Set(people.map(({ rowIndex }) => String(rowIndex))).size;
