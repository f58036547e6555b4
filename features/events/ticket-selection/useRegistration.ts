/*
 * Carries an order through from the chosen tickets to a registration, and on to payment if it
 * costs anything. register first has ensureAsShown compare the session with what was shown, then
 * takes the places, refreshes the counts and opens the checkout. A free order, or one whose payer
 * has come back, ends on the event's page. Errors from the check or from taking places become
 * toasts, and the places are read again. Meanwhile the ordered rows are kept in state, apart from
 * the live choice.
 */
import { useApolloClient } from "@apollo/client/react";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { formatDate } from "../../../core/dates/dates";
import { ensureAsShown, readStored } from "../../../core/graphql/asShown";
import { useNavigate } from "../../../core/navigation/useNavigate";
import { toast } from "../../../core/notices/toasts";
import { useAttempt } from "../../../core/notices/useAttempt";
import { backInApp } from "../../../core/platform/backInApp";
import { useAuthenticatedUser } from "../../../frame/layout/AuthenticatedLayoutContext";
import { useOpenPayment } from "../pending-payment-chip/useOpenPayment";
import { refreshPlaces } from "../session-registration-block/refreshPlaces";
import { GatheringCartViewDocument } from "../session-registration-block/SessionRegistrationBlock.generated";
import { matchRegistrationError } from "./registrationErrors";
import { sessionTerms } from "./sessionTerms";
import {
  useGatheringCartCheckoutMutation,
  useGatheringCartCtaMutation,
  type GatheringCartCtaFragment,
  type GatheringSessionCartCtaFragment,
} from "./TicketSelection.generated";
import { chosenTickets, ticketsTotal, type GatheringCartTicketState } from "./ticketRows";

interface Registration {
  gathering: Pick<GatheringCartCtaFragment, "id" | "name">;
  session: GatheringSessionCartCtaFragment;
  /**
   * May hold rows with a count of 0: chosenTickets drops them before anything is sent.
   */
  tickets: readonly GatheringCartTicketState[];
}

/** Takes the chosen places, then leads to the payment or back to the event. */
export const useRegistration = ({ gathering, session, tickets }: Registration) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringCartCta.apiErrors" });
  const client = useApolloClient();
  const navigate = useNavigate();
  const openPayment = useOpenPayment();
  const { id: userId } = useAuthenticatedUser();
  const { track } = useTracking();
  const attempt = useAttempt();
  const [create] = useGatheringCartCtaMutation();
  const [checkOut] = useGatheringCartCheckoutMutation();
  /** What is being ordered: the choice itself ends as soon as the places are taken. */
  const [ordered, setOrdered] = useState<readonly GatheringCartTicketState[]>();
  const gatheringId = gathering.id;

  // Creates the registration and returns its id, which pay needs for the checkout.
  const takePlaces = async () => {
    const { data } = await create({
      variables: {
        userId,
        gatheringSessionId: session.id,
        tickets: chosenTickets(tickets).map(({ priceId, currentCount: quantity }) => ({
          priceId,
          quantity,
        })),
      },
    });
    // An answer without an id counts as a failure. The throw lands in the catch of register, so no
    // checkout is tried for a registration that is not known.
    const id = data?.gatheringSessionRegistrationCreate?.sessionRegistration?.id;
    if (!id) throw new Error("No registration was made");
    // Comes after the id check, so refused attempts are not tracked.
    track("u_gathering_session_registered", {
      event_id: gatheringId,
      event_name: gathering.name,
      session_id: session.id,
      session_name: session.name,
      session_participations_booked_by_participant: tickets[0]?.currentCount,
      session_start_date: formatDate(session.sessionStart, "DD-MM-YYYY HH:mm"),
      session_participations_quota: tickets[0]?.quotaMax,
    });
    return id;
  };

  /** True when the browser leaves for the payment page. */
  const pay = async (sessionRegistrationId: string): Promise<boolean> => {
    // The places are already taken here, so a failed checkout must not pass for a refused
    // registration. It gets its own toast and returns false, and register goes on to refresh the
    // places.
    try {
      const { data } = await checkOut({ variables: { sessionRegistrationId } });
      return openPayment(data?.gatheringSessionRegistrationCheckout?.checkoutSessionUrl);
    } catch {
      toast.error(t("default"));
      return false;
    }
  };

  const register = async () => {
    // Ignores a call while an order is under way, and one with nothing chosen.
    if (ordered || chosenTickets(tickets).length === 0) return;
    // Keeps the rows as they were at the click. Refreshing the places can reset the live choice,
    // and the order could no longer be shown from it.
    setOrdered(tickets);
    try {
      // Must come before takePlaces: if it throws, nothing has been taken yet.
      await ensureAsShown({
        id: session.id,
        shown: session,
        // Reads the same session out of the event's query; undefined if the event or the session
        // is no longer in it.
        read: async () => {
          const event = await readStored(client, {
            query: GatheringCartViewDocument,
            variables: { gatheringId },
          });
          return event?.gathering?.sessions.find(({ id }) => id === session.id);
        },
        terms: sessionTerms(tickets),
        text: t("changed"),
      });
      const registrationId = await takePlaces();
      // Started without waiting, so the refresh runs while the checkout is being prepared. It is
      // awaited further down unless the person went off to pay, in which case a new refresh
      // replaces it.
      const places = refreshPlaces(client, gatheringId);
      // The sum decides, not the single prices: one free ticket and two at 1500 make 3000, which
      // needs a payment. Only a sum of 0 skips pay.
      const isFree = ticketsTotal(tickets) === 0;
      const hasLeft = !isFree && (await pay(registrationId));
      // The button stays busy until the payment page is there.
      if (hasLeft && !(await backInApp())) return;
      // When a payment is due but its page did not open, hasLeft and isFree are both false, so the
      // person stays in the cart.
      await (hasLeft ? refreshPlaces(client, gatheringId) : places);
      // The choice is made: there is nothing to go back to.
      if (isFree || hasLeft)
        await navigate({ to: "/gathering/$gatheringId", params: { gatheringId }, replace: true });
    } catch (error) {
      // Runs once for each error of the answer, so one refusal may raise several toasts.
      matchRegistrationError(error, ({ key, count }) => toast.error(t(key, { count })));
      // The session was changed, places went meanwhile, or they were taken and only the answer got lost.
      await refreshPlaces(client, gatheringId);
    }
    // Frees the cart for another order, after a success as after a handled error. The early return
    // above skips it, which leaves the order marked as under way.
    setOrdered(undefined);
  };

  // ordered is undefined when no order is running.
  return { register: () => attempt(register), ordered };
};
