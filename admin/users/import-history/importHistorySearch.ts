/*
 * Turns loose texts from the address into a typed filter: kind and status are kept only when they
 * equal a value of their enum, and whatever has no usable value is left out of the result instead
 * of standing there as undefined.
 */
import { ImportStatus, ImportType } from "../../../core/graphql/types.generated";

interface Search {
  kind?: string | undefined;
  userId?: string | undefined;
  status?: string | undefined;
}

export interface ImportHistoryFilter {
  type?: ImportType | undefined;
  userId?: string | undefined;
  status?: ImportStatus | undefined;
}

/**
 * Compares with the enum's values, not its keys, and letter case counts; no match gives undefined.
 */
const known = <Value extends string>(values: Record<string, Value>, text: string | undefined) =>
  Object.values(values).find((value) => value === text);

/** What the address asks for; a kind or state that there isn't asks for nothing. */
export const toHistoryFilter = ({ kind, userId, status }: Search): ImportHistoryFilter => {
  const type = known(ImportType, kind);
  const state = known(ImportStatus, status);
  return {
    ...(type && { type }),
    ...(userId && { userId }),
    ...(state && { status: state }),
  };
};
