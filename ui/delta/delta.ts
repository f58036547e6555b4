/** A text as a list of insertions, the form in which event descriptions are stored. */
export interface DeltaDocument {
  ops: { insert?: string | Record<string, unknown>; attributes?: Record<string, unknown> }[];
}
