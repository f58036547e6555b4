import type { UserIntegrationProfileUserStatus } from "../../../core/graphql/types.generated";

/** What an administrator can filter by, with the actions that each stands for. */
const synchronisationProfileActionFilter = {
  CREATED: ["CREATED"],
  UPDATED: ["UPDATED", "ASSOCIATED"],
  DEACTIVATED: ["DELETED"],
  SKIPPED: ["SKIPPED", "FAILED"],
} as const satisfies Record<string, readonly UserIntegrationProfileUserStatus[]>;

export type ProfileFilterKey = keyof typeof synchronisationProfileActionFilter;

export const profileFilterKeys = Object.keys(
  synchronisationProfileActionFilter,
) as ProfileFilterKey[];

interface ProfileFilter {
  keys: readonly ProfileFilterKey[];
  search: string;
}

/** The filter as the server takes it: what narrows nothing down is left out. */
export const toProfileFilter = ({ keys, search }: ProfileFilter) => {
  const actions = keys.flatMap((key): UserIntegrationProfileUserStatus[] => [
    ...synchronisationProfileActionFilter[key],
  ]);
  return { ...(search && { user: { search } }), ...(actions.length > 0 && { actions }) };
};
