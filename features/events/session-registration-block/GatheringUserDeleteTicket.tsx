/*
 * Lets a person give back places in one or more sessions. A fresh query tells what they hold, the
 * choices are laid over that, and from both comes the list that useWithdrawal sends. Nothing
 * derived is kept in state, so the rows, the button and the request agree. The form closes when
 * the whole withdrawal succeeds; otherwise it stays open for another try.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { useGatheringEventIdViewQuery } from "../employee-event-page/EmployeeEventPage.generated";
import { GatheringEventRegistredNotTargeted } from "./GatheringEventRegistredNotTargeted";
import { ownedTickets, type OwnedTickets } from "./ownedTickets";
import { OwnedTicketsRow } from "./OwnedTicketsRow";
import type { GatheringSessionUserDeleteTicketFragment } from "./SessionRegistrationBlock.generated";
import { useWithdrawal } from "./useWithdrawal";

export interface GatheringUserDeleteTicketProps {
  /**
   * Their ids select the sessions; names and tickets are taken from the fresh query.
   */
  sessions: readonly GatheringSessionUserDeleteTicketFragment[];
  gatheringId: string;
  viewerIsNotTargetedRegistered: boolean;
  /** Closes what holds the form. */
  handleCloseClick: () => void;
}

/** Chooses which places to give back: at first all that are free. */
export const GatheringUserDeleteTicket = ({
  sessions,
  gatheringId,
  viewerIsNotTargetedRegistered,
  handleCloseClick,
}: GatheringUserDeleteTicketProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserDeleteTicket" });
  // Keyed by price id alone, across all the sessions shown. A missing entry means that the person
  // hasn't touched the row, which counts as all owned places, while 0 means none.
  const [chosen, setChosen] = useState<Partial<Record<string, number>>>({});
  // An administrator may have taken places back while the page stood open.
  const { data, loading, error, refetch } = useGatheringEventIdViewQuery({
    variables: { gatheringId },
    fetchPolicy: "network-only",
  });
  // Sessions in which the person holds nothing any more drop out. When no group is left, the text
  // turns to the success message.
  const groups = (data?.gathering?.sessions ?? [])
    .filter(({ id }) => sessions.some((asked) => asked.id === id))
    .map(({ id, name, ...session }) => ({ id, name, tickets: ownedTickets(session) }))
    .filter(({ tickets }) => tickets.length > 0);
  // Tickets with an amount above 0 can't be given back here and count as 0. The choice is capped
  // by what is owned now: 3 chosen with 2 left gives 2, and an untouched row gives 2 as well.
  const countOf = ({ priceId, amount, owned }: OwnedTickets) =>
    amount > 0 ? 0 : Math.min(chosen[priceId] ?? owned, owned);
  // Rows with 0 and sessions left without rows are dropped, so an empty list means that there is
  // nothing to send and the confirm button is disabled.
  const wanted = groups
    .map(({ id, tickets }) => ({
      sessionId: id,
      tickets: tickets
        .map((ticket) => ({ priceId: ticket.priceId, quantity: countOf(ticket) }))
        .filter(({ quantity }) => quantity > 0),
    }))
    .filter(({ tickets }) => tickets.length > 0);

  const { withdraw, isBusy } = useWithdrawal(gatheringId, (sessionId) => {
    // After a failure further on, a new try doesn't ask for these again.
    const done = groups.find(({ id }) => id === sessionId)?.tickets ?? [];
    // The update builds on the latest state, because one withdrawal may report several sessions
    // while this closure still holds the choices from before. The zeros are needed, since a
    // missing entry would mean all places again.
    setChosen((now) => ({
      ...now,
      ...Object.fromEntries(done.map(({ priceId }) => [priceId, 0])),
    }));
  });
  const confirm = async () => {
    if (await withdraw(wanted)) handleCloseClick();
  };

  // These returns come after the hooks, which React needs to run in the same order on each render.
  if (loading) return <Skeleton className="h-48 w-full rounded-xl" />;
  if (error) return <QueryError size="small" onRetry={() => refetch()} />;

  return (
    <div className="flex flex-col gap-5">
      <Text>
        {groups.length > 0 ? (
          <Translation
            i18nKey="gathering:components.gatheringUserDeleteTicket.confirmDelete"
            components={{ 1: <strong /> }}
          />
        ) : (
          t("success")
        )}
      </Text>
      {/* What is being given back can't be changed any more. */}
      <div inert={isBusy} className="contents">
        {groups.map(({ id, name, tickets }) => (
          <section key={id} className="flex flex-col gap-2">
            <Text as="h3" bold className="wrap-anywhere">
              {name}
            </Text>
            {tickets.map((ticket) => (
              <OwnedTicketsRow
                key={ticket.priceId}
                ticket={ticket}
                value={countOf(ticket)}
                onChange={(count) => setChosen({ ...chosen, [ticket.priceId]: count })}
              />
            ))}
          </section>
        ))}
      </div>
      {viewerIsNotTargetedRegistered && <GatheringEventRegistredNotTargeted />}
      {groups.some(({ tickets }) => tickets.some(({ amount }) => amount > 0)) && (
        <Alert color="primary">
          <Translation
            i18nKey="gathering:components.gatheringUserDeleteTicket.paidTicketAlert"
            components={{ 1: <u /> }}
          />
        </Alert>
      )}
      <div className="flex flex-col-reverse gap-3 md:flex-row">
        <Button variant="stroke" color="neutral" fluid onClick={handleCloseClick}>
          {t("buttons.cancel")}
        </Button>
        <Button
          color="danger"
          fluid
          loading={isBusy}
          disabled={!isBusy && wanted.length === 0}
          onClick={() => void confirm()}
        >
          {t("buttons.confirm")}
        </Button>
      </div>
    </div>
  );
};
