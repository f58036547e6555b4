/*
 * Draws the scrolling list of people in one tab of the invitations, or a loader, an error with a
 * retry, or an empty message in its place. It holds no state of its own: the list and the
 * functions around it come from the caller and are passed on to each row.
 */
import { useTranslation } from "react-i18next";
import { Loader } from "../../../ui/controls/Loader";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import type { UsersInviteLineItemFragment } from "./Invitations.generated";
import type { UsersInviteKind } from "./inviteVariables";
import { UsersInviteLineItem } from "./UsersInviteLineItem";

interface InviteListProps {
  edges: readonly UsersInviteLineItemFragment[];
  loading: boolean;
  error: unknown;
  refetch: () => unknown;
  /**
   * Each row calls this as it starts to invite, so that the people listed stay in place.
   */
  keep: () => void;
  kind: UsersInviteKind;
  isSearched: boolean;
  isInvited: (userId: string) => boolean;
  disabled: boolean;
  refetchUsersToInvite: () => void;
}

export const InviteList = ({
  edges,
  loading,
  error,
  refetch,
  keep,
  kind,
  isSearched,
  isInvited,
  disabled,
  refetchUsersToInvite,
}: InviteListProps) => {
  const { t } = useTranslation();
  const content = () => {
    // The loader, the error and the empty message all need an empty list, so people already read
    // stay in sight during a new read or after a failed one.
    if (loading && !edges.length) return <Loader className="m-auto" />;
    if (error && !edges.length) return <QueryError size="small" onRetry={refetch} />;
    if (!edges.length)
      return (
        <EmptyState
          className="m-auto"
          message={isSearched ? undefined : t("users.usersInviteModal.noResult")}
        />
      );
    return (
      <ul>
        {edges.map((item) => (
          <UsersInviteLineItem
            key={item.node.user.id}
            item={item}
            type={kind}
            forceInvited={isInvited(item.node.user.id)}
            disabled={disabled}
            onInvite={keep}
            refetchUsersToInvite={refetchUsersToInvite}
          />
        ))}
      </ul>
    );
  };
  return <div className="flex h-[40dvh] flex-col overflow-y-auto">{content()}</div>;
};
