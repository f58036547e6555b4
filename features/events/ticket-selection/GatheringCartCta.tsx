/*
 * Sums up the chosen tickets and starts the registration. The button runs confirm, which goes
 * straight to register or first opens the contact dialog, depending on the gathering. While an
 * order exists, the summary shows that order instead of the current choice, and the button shows
 * as loading.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { toast } from "../../../core/notices/toasts";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { Text } from "../../../ui/text/Text";
import { GatheringContactModal } from "../contact-details-dialog/GatheringContactModal";
import { GatheringSessionTicketBanner } from "../pending-payment-chip/GatheringSessionTicketBanner";
import { GatheringCartOrder } from "./GatheringCartOrder";
import type {
  GatheringCartCtaFragment,
  GatheringSessionCartCtaFragment,
} from "./TicketSelection.generated";
import { chosenTickets, ticketsTotal, type GatheringCartTicketState } from "./ticketRows";
import type { useRegistration } from "./useRegistration";

/**
 * Built on the hook's return type, so the parent can spread its result and a change in the hook
 * surfaces here as a type error.
 */
interface GatheringCartCtaProps extends ReturnType<typeof useRegistration> {
  tickets: readonly GatheringCartTicketState[];
  session: GatheringSessionCartCtaFragment;
  gathering: GatheringCartCtaFragment;
}

/** What was chosen, what it costs, and the button that registers. */
export const GatheringCartCta = ({
  tickets,
  session,
  gathering,
  register,
  ordered,
}: GatheringCartCtaProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringCartCta" });
  const formatMoney = useFormatMoney();
  const [isAskingContact, setIsAskingContact] = useState(false);
  // Once something is ordered, list and total follow the order, even if the tickets are read anew
  // with other numbers in the meantime.
  const chosen = chosenTickets(ordered ?? tickets);
  const total = ticketsTotal(chosen);
  const isEmpty = chosen.length === 0;
  // Asks what could be chosen, not what is: a price of 20 with a quota of 0 doesn't count, as
  // nobody can take it here. It decides whether the notice on paid tickets is rendered at all.
  const mayCost = tickets.some(({ priceValue, quotaMax }) => priceValue > 0 && quotaMax > 0);
  const hasUnpaid = session.viewerRegistrations.some(({ status }) => status === "PENDING");
  const asksContact = gathering.mandatoriesContactInformations === "PHONE_CONTACT_EMAIL";

  // The empty choice is checked first, so the contact dialog doesn't open for nothing. With
  // contact details required, register waits until that dialog has been submitted.
  const confirm = () => {
    if (isEmpty) toast.error(t("noTicketInCart"));
    else if (asksContact) setIsAskingContact(true);
    else void register();
  };

  // The notice has three states. With a paid ticket chosen it shows everywhere. With free ones
  // alone it is invisible on a phone, where it still takes its room, and gone from md up. With
  // nothing chosen it shows on a phone and is gone from md up. The total likewise tells an empty
  // choice, shown as dots, from a free one.
  return (
    <div className="flex flex-col gap-4">
      <GatheringCartOrder sessionName={session.name} tickets={chosen} className="max-md:hidden" />
      {!ordered && hasUnpaid && (
        // Such places are lost unless they are paid: the way to pay stays at hand.
        <GatheringSessionTicketBanner
          fullyRounded
          iconLeftName="TicketOutline"
          participantsCount={session.viewerTicketCount}
          registrations={session.viewerRegistrations}
        />
      )}
      <div className="flex justify-between gap-4" aria-live="polite">
        <Text type="large" as="span" bold>
          {t("total")}
        </Text>
        <Text type="large" as="span" bold>
          {isEmpty ? "..." : total > 0 ? formatMoney(total) : t("free")}
        </Text>
      </div>
      {/* On a phone this lies over the tickets: with its full height from the start it never grows
          over the counter that is being pressed. */}
      {mayCost && (
        <Alert
          color="warning"
          className={cn(total === 0 && "md:hidden", total === 0 && !isEmpty && "invisible")}
        >
          {t("paidDisclaimer")}
        </Alert>
      )}
      <Button
        fluid
        disabled={isEmpty}
        loading={Boolean(ordered)}
        onClick={confirm}
        className={cn(isEmpty && "md:hidden")}
      >
        {t("cta")}
      </Button>
      {asksContact && (
        <GatheringContactModal
          isOpen={isAskingContact}
          onClose={() => setIsAskingContact(false)}
          onSubmited={() => {
            // Closed before registering, so the dialog no longer covers the summary while the
            // order is under way. Closing it without submitting only resets this flag and
            // registers nothing.
            setIsAskingContact(false);
            void register();
          }}
        />
      )}
    </div>
  );
};
