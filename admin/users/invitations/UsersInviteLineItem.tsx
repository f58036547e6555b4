/*
 * Shows one person with a button that invites or reminds them, and a tag in its place once that is
 * done. A press makes an invitation, takes its id and sends it; both steps must succeed before the
 * row counts as done. The row keeps its own success in state, while forceInvited brings in that of
 * an invitation to many. Through onInvite and refetchUsersToInvite it tells its surroundings when
 * it starts and when a first invitation is out.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { showApiError } from "../../../core/errors/showApiError";
import { asOwnChange } from "../../../core/graphql/ownChanges";
import { useAttempt } from "../../../core/notices/useAttempt";
import { Button } from "../../../ui/controls/Button";
import { Tag } from "../../../ui/controls/Tag";
import { Text } from "../../../ui/text/Text";
import {
  useInvitationCreateMutation,
  useInvitationSendMutation,
  type UsersInviteLineItemFragment,
} from "./Invitations.generated";
import type { UsersInviteKind } from "./inviteVariables";

interface UsersInviteLineItemProps {
  item: UsersInviteLineItemFragment;
  /** Has been invited with others. */
  forceInvited?: boolean;
  /** While others are being invited: they may be among them. */
  disabled?: boolean;
  onInvite: () => void;
  refetchUsersToInvite: () => void;
  type?: UsersInviteKind;
}

const texts = {
  INVITATION: { button: "inviteButton", done: "invited" },
  REMINDER: { button: "remindButton", done: "reminded" },
} as const;

export const UsersInviteLineItem = ({
  item,
  forceInvited = false,
  disabled = false,
  onInvite,
  refetchUsersToInvite,
  type = "INVITATION",
}: UsersInviteLineItemProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users.usersInviteLineItem" });
  const [create] = useInvitationCreateMutation();
  const [send] = useInvitationSendMutation();
  const attempt = useAttempt();
  const [sending, setSending] = useState(false);
  const [sent, setSent] = useState(false);
  // Taken once when the row appears, and shown as the date of a reminder just sent, since
  // lastInvitation may still hold the older one.
  const [today] = useState(() => new Date());
  const { id: userId, firstName, lastName, email, lastInvitation } = item.node.user;
  const isDone = sent || forceInvited;
  // Undefined for a person without an invitation; a reminder row then shows no date until it is
  // done.
  const lastAt = lastInvitation.nodes[0]?.updatedAt;

  const invite = async () => {
    setSending(true);
    // Comes before the requests, so that the list is already held in place when its data changes.
    onInvite();
    try {
      const { data } = await create({ variables: { input: { userId } } });
      const invitationId = data?.invitationCreate?.invitation.id;
      // Without an id there is nothing to send, so this goes to the catch and the button stays for
      // another try.
      if (!invitationId) throw new Error("The invitation was not made");
      await send({ variables: { invitationId } });
      setSent(true);
      if (type === "INVITATION") refetchUsersToInvite();
    } catch (error) {
      showApiError(error);
    }
    setSending(false);
  };

  return (
    <li className="flex flex-wrap items-center gap-x-4 gap-y-1 border-b border-neutral-lighter py-3">
      <div className="min-w-0 flex-1 basis-48">
        <Text semibold className="truncate">{`${firstName} ${lastName}`}</Text>
        <Text type="caption" className="truncate text-neutral-medium">
          {email}
        </Text>
      </div>
      {type === "REMINDER" && (lastAt || isDone) && (
        <Text type="caption" className="text-neutral-medium">
          {`${t("lastInvitation")} : ${formatDate(isDone || !lastAt ? today : lastAt, "L")}`}
        </Text>
      )}
      {isDone ? (
        <Tag color="success">{t(texts[type].done)}</Tag>
      ) : (
        <Button
          variant="ghost"
          color="neutral"
          size="small"
          loading={sending}
          disabled={disabled}
          onClick={() => void attempt(() => asOwnChange(invite()))}
        >
          {t(texts[type].button)}
        </Button>
      )}
    </li>
  );
};
