import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { ensureAsShown } from "../../../core/graphql/asShown";
import {
  UsersInviteModalPaginationDocument,
  useUsersInviteModalPaginationQuery,
  type UsersInviteLineItemFragment,
} from "./Invitations.generated";
import { inviteVariables, type UsersInviteKind } from "./inviteVariables";

type Edge = UsersInviteLineItemFragment;

/**
 * The first people of a tab, and all of them once they were needed. Nobody leaves it once one of them
 * was invited: another would come under the finger that presses again.
 */
export const useInviteList = (companyId: string, kind: UsersInviteKind, search: string) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersInviteModal" });
  const client = useApolloClient();
  const variables = inviteVariables(companyId, kind, search);
  const { data, loading, error, refetch } = useUsersInviteModalPaginationQuery({
    variables,
    fetchPolicy: "network-only",
  });
  const list = data?.company?.membershipsPagination;
  // Lasts until the list is read anew for another tab or search.
  const asked = `${kind} ${search}`;
  const [complete, setComplete] = useState<{ asked: string; edges: readonly Edge[] }>();
  if (complete && complete.asked !== asked) setComplete(undefined);
  const edges: readonly Edge[] = complete?.edges ?? list?.edges ?? [];
  const shown = new Set(edges.map(({ node }) => node.user.id));
  const isWhole = edges.length >= (list?.totalCount ?? 0);
  const findNew = (found: readonly Edge[]) => found.filter(({ node }) => !shown.has(node.user.id));
  const show = (found: readonly Edge[]) =>
    setComplete({ asked, edges: [...edges, ...findNew(found)] });

  /**
   * Reads everybody of the list as it is now: some may have been invited since it was shown. Who was
   * added since is shown, but isn't among those whom one has seen and means.
   */
  const collect = async (): Promise<readonly Edge[]> => {
    const found: Edge[] = [];
    for (let total = 1; found.length < total;) {
      // oxlint-disable-next-line no-await-in-loop -- each page begins where the one before ended
      const { data: next } = await client.query({
        query: UsersInviteModalPaginationDocument,
        variables: { ...variables, skip: found.length },
        fetchPolicy: "no-cache",
      });
      const page = next?.company?.membershipsPagination;
      if (!page?.edges.length) break;
      found.push(...page.edges);
      total = page.totalCount;
    }
    show(found);
    return isWhole ? found.filter(({ node }) => shown.has(node.user.id)) : found;
  };

  const keep = () => setComplete({ asked, edges });

  const [counted, setCounted] = useState<{ asked: string; of: typeof list; left?: number }>();
  if (counted?.of !== list) setCounted({ asked, of: list });
  const totalCount = counted?.left ?? list?.totalCount ?? 0;
  /** Reads how many are left, while those who were invited stay in sight. */
  const recount = async () => {
    const { data: now } = await client.query({
      query: UsersInviteModalPaginationDocument,
      variables,
      fetchPolicy: "no-cache",
    });
    const count = now?.company?.membershipsPagination.totalCount;
    if (count !== undefined)
      setCounted((before) => (before?.asked === asked ? { ...before, left: count } : before));
  };

  /** Mails to the whole company reach whoever there is by now: nobody may have been added since. */
  const ensureNobodyNew = async (): Promise<readonly Edge[]> => {
    if (!list) return [];
    const now = await ensureAsShown({
      id: companyId,
      shown: { ...list, totalCount },
      read: async () => (await refetch()).data?.company?.membershipsPagination,
      terms: (one) => ({
        count: Math.max(one.totalCount, totalCount),
        added: isWhole && findNew(one.edges),
      }),
      text: t("changed"),
      show: (stored) => show(stored.edges),
    });
    return now?.edges ?? [];
  };

  return {
    edges,
    keep,
    totalCount,
    recount,
    loading,
    error,
    refetch,
    collect,
    ensureNobodyNew,
  };
};
