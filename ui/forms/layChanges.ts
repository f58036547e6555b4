import { isGroup, type Values } from "./isGroup";
import { isSameText, isSameValue } from "./isSameText";
import { entriesOf, isChoice, mergeList } from "./mergeList";

/** A value that says more than its members do, such as an audience. */
export interface ValueKind<Value> {
  /** What is sent for it: two that send the same are the same. */
  inputOf: (value: Value) => unknown;
  /** Brings together what was written here and what is stored now; gives nothing where only one can be kept. */
  merge: (written: Value, before: Value, now: Value) => Value | undefined;
}

/** A stored value that is no news here, and what the form's next changes to it begin with. */
export interface Known {
  held: unknown;
  stored: unknown;
}

interface Correction {
  /** What the form holds, and which parts of it were changed there. */
  written: Values;
  changed: Values;
  /** The record as the form began with it, and as it is stored now. */
  before: Values;
  now: Values;
  /** By the paths of the values. */
  known: Map<string, Known[]>;
  kinds?: Partial<Record<string, ValueKind<unknown>>> | undefined;
}

const plain: ValueKind<unknown> = {
  inputOf: (value) => (isChoice(value) ? entriesOf(value) : value),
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
  { written, changed, before, now, known, kinds }: Correction,
  path = "",
): { values: Values; overtaken: string[] } => {
  const values = { ...now };
  const overtaken: string[] = [];
  for (const name of Object.keys(changed)) {
    const at = path + name;
    const [held, stored, part] = [written[name], now[name], changed[name]];
    if (isGroup(held) && isGroup(stored) && isGroup(part)) {
      const begun = isGroup(before[name]) ? before[name] : {};
      const group = { written: held, changed: part, before: begun, now: stored, known };
      const laid = layChanges(group, `${at}.`);
      values[name] = laid.values;
      overtaken.push(...laid.overtaken);
      continue;
    }
    const own = known.get(at) ?? [];
    const { inputOf, merge } = kinds?.[name] ?? plain;
    const input = inputOf(stored);
    const start = isSameValue(inputOf(before[name]), input)
      ? { held: before[name] }
      : own.findLast((one) => isSameText(inputOf(one.stored), input));
    const merged = merge(held, start ? start.held : before[name], stored);
    const isOvertaken = !merged && !start && !isSameText(inputOf(held), input);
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
