import { isSameText, isSameValue } from "./isSameText";
import { isChoice, mergeList } from "./mergeList";

/** Brings together what was written here and what is stored now; gives nothing where only one can be kept. */
export type Merge = (written: unknown, before: unknown, now: unknown) => unknown;
type Values = Record<string, unknown>;

/** A stored value that is no news here, and what the form held when it was sent or told of. */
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
  /** For values of a kind of their own. */
  merges?: Record<string, Merge | undefined> | undefined;
}

const mergeChoices: Merge = (written, before, now) =>
  isChoice(written) && isChoice(before) && isChoice(now)
    ? mergeList(written, before, now)
    : undefined;

/** An address, or a company's own fields: each member is a value for itself. */
const isGroup = (value: unknown): value is Values =>
  Object.prototype.toString.call(value) === "[object Object]" &&
  !("id" in (value as Values)) &&
  Object.values(value as Values).every((one) => !(one instanceof Object) || one instanceof Date);

/**
 * The stored record with the changes laid over it, and the paths of those values that somebody else has
 * changed too.
 */
export const layChanges = (
  { written, changed, before, now, known, merges }: Correction,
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
    const start = isSameValue(before[name], stored)
      ? { held: before[name] }
      : own.findLast((one) => isSameText(one.stored, stored));
    const merge = merges?.[name] ?? mergeChoices;
    const merged = merge(held, start ? start.held : before[name], stored);
    const isOvertaken = !merged && !start && !isSameText(held, stored);
    if (isOvertaken) overtaken.push(at);
    values[name] = merged ?? held;
    known.set(at, [...own, { held, stored: isOvertaken ? stored : values[name] }]);
  }
  return { values, overtaken };
};
