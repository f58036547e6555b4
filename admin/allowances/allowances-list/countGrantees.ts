/**
 * Adds up the head counts of an allowance, taking missing ones as 0.
 */
interface Counts {
  users?: number | null;
  partners?: number | null;
  children?: number | null;
}

/** Employees and family together. */
export const countGrantees = (counts: Counts | null | undefined): number =>
  (counts?.users ?? 0) + (counts?.partners ?? 0) + (counts?.children ?? 0);
