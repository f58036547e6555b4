import { isSame } from "../../core/values/isSame";
import { isGroup, type Values } from "./isGroup";
import { isChoice, mergeList } from "./mergeList";

/** A value that says more than its members do, such as an audience. */
export interface ValueKind<Value> {
  /** What is sent for it: two that send the same are the same. */
  inputOf: (value: Value) => unknown;
  /** Brings together what was written here and what is stored now; gives nothing where only one can be kept. */
  merge: (written: Value, before: Value, now: Value) => Value | undefined;
}

/** A stored value that is no news here, and what the form's next changes to it begin with. */
interface Known {
  held: unknown;
  stored: unknown;
}

/** What a form remembers of its record. */
export interface Memory {
  /** The record as the form began with it. */
  before: Values;
  /** By the paths of the values. */
  known: Map<string, Known[]>;
  /** The paths of which the person was told: they don't stop the next save, whatever is stored by then. */
  told: Set<string>;
}

interface Correction extends Memory {
  /** What the form holds, and which parts of it were changed there. */
  written: Values;
  changed: Values;
  /** As it is stored now. */
  now: Values;
  kinds?: Partial<Record<string, ValueKind<unknown>>> | undefined;
}

const plain: ValueKind<unknown> = {
  inputOf: (value) => value,
  merge: (written, before, now) =>
    isChoice(written) && isChoice(before) && isChoice(now)
      ? mergeList(written, before, now)
      : undefined,
};

/**
 * The stored record with the changes laid over it, and the paths of those values that somebody else has
 * changed too.
 */
export const layChanges = (
  { written, changed, before, now, known, told, kinds }: Correction,
  path = "",
): { values: Values; overtaken: string[] } => {
  const values = { ...now };
  const overtaken: string[] = [];
  for (const name of Object.keys(changed)) {
    const at = path + name;
    const [held, stored, part] = [written[name], now[name], changed[name]];
    const own = known.get(at) ?? [];
    const last = own.at(-1);
    if (isGroup(held) && isGroup(stored) && isGroup(part)) {
      // One that began as nothing may have been stored whole by a save whose answer was lost.
      const begun = [before[name], last?.stored].find(isGroup) ?? {};
      const group = { written: held, changed: part, before: begun, now: stored, known, told };
      const laid = layChanges(group, `${at}.`);
      values[name] = laid.values;
      overtaken.push(...laid.overtaken);
      continue;
    }
    const { inputOf, merge } = kinds?.[name] ?? plain;
    const input = inputOf(stored);
    const start = isSame(inputOf(before[name]), input)
      ? { held: before[name] }
      : (own.findLast((one) => isSame(inputOf(one.stored), input)) ??
        (told.has(at) ? last : undefined));
    const merged = merge(held, start ? start.held : before[name], stored);
    const isOvertaken = !merged && !start && !isSame(inputOf(held), input);
    if (isOvertaken) overtaken.push(at);
    values[name] = merged ?? held;
    // Who saves again after they were told replaces what is stored: none of it is merged any more.
    known.set(at, [
      ...own,
      isOvertaken ? { held: stored, stored } : { held, stored: values[name] },
    ]);
  }
  return { values, overtaken };
};
