import type {
  CompanyMembershipState,
  UsersArgsFilter,
} from "../../../core/graphql/types.generated";

const shown = ["USER", "CREATED", "INVITED"] as const;
type ShownState = (typeof shown)[number];

const isShown = (state: CompanyMembershipState): state is ShownState =>
  shown.some((one) => one === state);

/** The accounts that an audience reaches; none where it says nothing of them. */
export const accountStatesOf = (query: UsersArgsFilter | null | undefined): ShownState[] => {
  const { include, exclude } = query?.companyMembership?.state ?? {};
  if (include) return include.filter(isShown);
  return exclude ? shown.filter((state) => !exclude.includes(state)) : [];
};
