import { ImportStatus, ImportType } from "../../../core/graphql/types.generated";

interface Search {
  type?: string | undefined;
  userId?: string | undefined;
  status?: string | undefined;
}

export interface ImportHistoryFilter {
  type?: ImportType;
  userId?: string;
  status?: ImportStatus;
}

const known = <Value extends string>(values: Record<string, Value>, text: string | undefined) =>
  Object.values(values).find((value) => value === text);

/** What the address asks for; a kind or state that there isn't asks for nothing. */
export const toHistoryFilter = ({ type, userId, status }: Search): ImportHistoryFilter => {
  const kind = known(ImportType, type);
  const state = known(ImportStatus, status);
  return {
    ...(kind && { type: kind }),
    ...(userId && { userId }),
    ...(state && { status: state }),
  };
};
