/*
 * Invites people or reminds them, singly or all at once, in two tabs with a search. useInviteList
 * supplies the people and useInviteMany sends to many, while this component remembers for each tab
 * whom it has reached. With a search, inviteAll collects the matching people and mails them by id;
 * without one it addresses the whole company, after ensureNobodyNew has compared the list with the
 * present one. While it sends, the tabs, the search and the rows' buttons are disabled.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { ownChangesEnded } from "../../../core/graphql/ownChanges";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { SearchInput } from "../../../ui/forms/inputs/SearchInput";
import { Tabs } from "../../../ui/navigation/Tabs";
import { Text } from "../../../ui/text/Text";
import { InviteList } from "./InviteList";
import type { UsersInviteKind } from "./inviteVariables";
import { mailedSince } from "./mailedSince";
import { useInviteList } from "./useInviteList";
import { useInviteMany } from "./useInviteMany";

interface UsersInviteModalProps {
  /** Reads the overview's counts anew. */
  refetchUsersToInvite: () => void;
}

/**
 * Only a starting value: later states are built from new arrays, so these empty ones stay empty.
 */
const nobody = { INVITATION: [], REMINDER: [] };

export const UsersInviteModal = ({ refetchUsersToInvite }: UsersInviteModalProps) => {
  const { t } = useTranslation(undefined, { keyPrefix: "users" });
  const { id: companyId } = useSelectedCompany();
  const [kind, setKind] = useState<UsersInviteKind>("INVITATION");
  const [search, setSearch] = useState("");
  const [sending, setSending] = useState(false);
  /** The tabs whose whole company was reached, and the people reached by a search. */
  const [done, setDone] = useState({ INVITATION: false, REMINDER: false });
  const [reachedUserIds, setReachedUserIds] =
    useState<Record<UsersInviteKind, readonly string[]>>(nobody);
  const list = useInviteList(companyId, kind, search);
  const { inviteSome, inviteCompany } = useInviteMany(companyId);
  const attempt = useAttempt();

  // Reached ids outlast a change of search, so a person mailed under one search still counts as
  // invited under the next.
  const isInvited = (userId: string) => done[kind] || reachedUserIds[kind].includes(userId);

  const showLeft = () => {
    refetchUsersToInvite();
    // The number of before stays when it can't be read.
    list.recount().catch(() => {});
  };

  const inviteAll = async () => {
    setSending(true);
    try {
      if (search) {
        // Who is just being invited alone has their mail by then.
        await ownChangesEnded();
        // Must be built from the list as shown, not from what collect reads, or no mail sent in
        // between would be noticed.
        const isMailed = mailedSince(list.edges);
        const people = (await list.collect()).filter(({ node }) => !isInvited(node.user.id));
        // Pressed again: nobody gets a second mail.
        if (!people.length) return;
        // People who weren't shown give undefined and are mailed too. With 50 of 120 shown and 2
        // of those mailed since, left has 118.
        const left = people.filter((one) => !isMailed(one));
        if (left.length) await inviteSome(left.map(({ node }) => node.user.id));
        // Takes all of people, not only left, so whoever was mailed in the meantime is marked as
        // invited as well.
        const ids = people.map(({ node }) => node.user.id);
        setReachedUserIds((reached) => ({ ...reached, [kind]: [...reached[kind], ...ids] }));
      } else {
        await inviteCompany(kind, await list.ensureNobodyNew());
        // Set only once the sending has succeeded; it disables the button for this tab and marks
        // all its rows as invited.
        setDone((before) => ({ ...before, [kind]: true }));
      }
      if (kind === "INVITATION") showLeft();
      toast.success(t("usersInviteModal.invitationBulkToast"));
    } catch (error) {
      showApiError(error);
    } finally {
      // Also runs on the early return above, which shows no toast.
      setSending(false);
    }
  };

  const tab = (value: UsersInviteKind) => ({
    selected: kind === value,
    onClick: () => setKind(value),
    disabled: sending,
  });
  return (
    <div className="flex flex-col gap-4">
      <Tabs
        options={[
          {
            ...tab("INVITATION"),
            label: t("usersInviteModal.firstInviteTab"),
            icon: "MailOutline",
          },
          { ...tab("REMINDER"), label: t("usersInviteModal.reminderTab"), icon: "SyncOutline" },
        ]}
      />
      <div className="flex flex-wrap items-center gap-3">
        <SearchInput
          fullwidth
          placeholder={t("usersListSearchBar.searchbarPlaceholder")}
          disabled={sending}
          onSearch={(text) => setSearch(text.trim())}
          className="sm:w-auto sm:flex-1"
        />
        <Button
          loading={sending || list.loading}
          disabled={done[kind] || (!list.loading && !list.totalCount)}
          onClick={() => void attempt(inviteAll)}
          className="max-sm:w-full"
        >
          {`${t(`usersInviteModal.${kind === "INVITATION" ? "inviteAllButon" : "remindAllButon"}`)}  (${list.totalCount})`}
        </Button>
      </div>
      <InviteList
        key={kind}
        {...list}
        kind={kind}
        isSearched={Boolean(search)}
        isInvited={isInvited}
        disabled={sending}
        refetchUsersToInvite={showLeft}
      />
      <Text type="caption" className="text-neutral-medium">
        {t("usersInviteModal.infoListLabel")}
      </Text>
    </div>
  );
};
