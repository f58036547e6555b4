/*
 * Lists a session's prices as cards and decides for each one which actions it offers. Editing and
 * duplicating lead to the session form with the ticket's position in the address. Removing happens
 * on this page: the chosen ticket is kept in `toDelete`, the modal asks, and useTicketRemoval gets
 * its id once confirmed.
 */
import { useState } from "react";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { cn } from "../../../ui/cn";
import { priceFromRecord } from "../session-form/priceFromRecord";
import { GatheringSessionsFormCard } from "../session-form-screen/GatheringSessionsFormCard";
import {
  PriceDeleteConfirmModal,
  type TicketToDelete,
} from "../session-form-screen/PriceDeleteConfirmModal";
import type { FormatSessionPricesTargetSessionFragment } from "./AdminSessionDetail.generated";
import { useTicketRemoval } from "./useTicketRemoval";

interface SessionTicketsProps {
  gatheringId: string;
  session: FormatSessionPricesTargetSessionFragment;
  isCancelled: boolean;
  /** Nobody can register any more. */
  isClosed: boolean;
}

/** The tickets of a stored session. They are changed in the session's form. */
export const SessionTickets = ({
  gatheringId,
  session: { id: sessionId, prices },
  isCancelled,
  isClosed,
}: SessionTicketsProps) => {
  const navigate = useNavigate();
  const [toDelete, setToDelete] = useState<TicketToDelete>();
  const remove = useTicketRemoval(gatheringId, sessionId);
  // The form is told a position, not an id: the second price opens with `ticketIndex: 1`. The
  // indexes must therefore come from the unfiltered, unsorted `prices`.
  const open = (search: { copyTicketIndex: number } | { ticketIndex: number }) =>
    navigate({
      to: "/admin/gathering/update/$gatheringId/sessions/$sessionId",
      params: { gatheringId, sessionId },
      search,
    });

  // Stays below the hooks, which React needs to run in the same order on every render, also when
  // there are no prices.
  if (prices.length === 0) return null;
  return (
    <>
      <ul
        className={cn(
          "divide-y divide-neutral-lighter rounded-xl border border-neutral-lighter",
          isCancelled && "bg-neutral-lightest text-neutral-medium",
        )}
      >
        {prices.map((price, index) => (
          <li key={price.id} className="px-4 py-3">
            <GatheringSessionsFormCard
              price={priceFromRecord(price)}
              variant="detail"
              showCount
              {...(!isCancelled &&
                prices.length > 1 &&
                !price.ticketsCount && {
                  // Offered only while another price remains and no ticket of this one is taken.
                  // With counts of 0 and 4 just the first can go, and then the one left can't.
                  // Closed registrations don't prevent it, unlike editing.
                  onRemove: () => setToDelete({ id: price.id, name: price.name, index }),
                })}
              {...(!isCancelled &&
                !isClosed && {
                  // Both handlers are left out altogether, not disabled, once the session is
                  // cancelled or its registrations are over.
                  onEdit: () => void open({ ticketIndex: index }),
                  onDuplicate: () => void open({ copyTicketIndex: index }),
                })}
            />
          </li>
        ))}
      </ul>
      <PriceDeleteConfirmModal
        ticket={toDelete}
        onClose={() => setToDelete(undefined)}
        onRemove={({ id }) => remove(id)}
      />
    </>
  );
};
