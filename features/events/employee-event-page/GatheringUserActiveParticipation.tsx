/*
 * Sums up the places that a person holds in an event and opens the way to give them back. The
 * sessions with at least one ticket are picked first; the sums, the details and the drawer all
 * build on that list. The button only sets a flag that opens the WithdrawalDrawer, and the
 * drawer's close handler clears it.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import { unpaidPlaces } from "../pending-payment-chip/unpaidPlaces";
import { WithdrawalDrawer } from "../session-registration-block/WithdrawalDrawer";
import type { GatheringEventIdViewGatheringFragment } from "./EmployeeEventPage.generated";
import { canWithdraw, heldSessions } from "./participation";
import { ParticipationDetails } from "./ParticipationDetails";

interface GatheringUserActiveParticipationProps {
  gathering: GatheringEventIdViewGatheringFragment;
  onSessionClicked: (sessionId: string) => void;
}

/** Tells people that they take part, in what, and lets them give their free places back. */
export const GatheringUserActiveParticipation = ({
  gathering,
  onSessionClicked,
}: GatheringUserActiveParticipationProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringUserActiveParticipation",
  });
  // The same moment decides whether the button shows and which sessions the drawer lists, so the
  // two can't disagree about the time within a render.
  const now = useNow();
  const [isWithdrawing, setIsWithdrawing] = useState(false);
  const sessions = heldSessions(gathering.sessions);
  // Counts tickets, not sessions: two in one session and one in another make 3 places in 2
  // sessions.
  const places = sessions.reduce((sum, { viewerTicketCount }) => sum + viewerTicketCount, 0);
  // Registrations are flattened over the held sessions, so this count can be set against places.
  // With 3 places the title shows when 2 are unpaid, but not when all 3 are.
  const { count: unpaidCount } = unpaidPlaces(
    sessions.flatMap(({ viewerRegistrations }) => viewerRegistrations),
  );
  // Shared by two buttons of which one is visible at a time: an icon on narrow screens, a labelled
  // one from md up. The literal types from "as const" let the object be spread into Button.
  const withdraw = {
    variant: "stroke",
    color: "danger",
    onClick: () => setIsWithdrawing(true),
  } as const;

  return (
    <section className="overflow-hidden rounded-xl bg-primary-lightest">
      <div className="flex items-center justify-between gap-4 p-4 md:px-6 md:py-5">
        <div>
          {/* Places that wait for their payment may still be lost. */}
          {places > unpaidCount && (
            <Text type="heading-3" as="h2" className="max-md:hidden">
              {t("title")}
            </Text>
          )}
          <Text>
            <Translation
              i18nKey="gathering:components.gatheringUserActiveParticipation.participations_subTitle"
              count={places}
              components={{ 1: <strong /> }}
            />{" "}
            <Translation
              i18nKey="gathering:components.gatheringUserActiveParticipation.sessions_subTitle"
              count={sessions.length}
              components={{ 2: <strong /> }}
            />
          </Text>
        </div>
        {canWithdraw(gathering.sessions, now) && (
          <>
            <Button
              {...withdraw}
              iconOnly="TrashOutline"
              aria-label={t("withdraw")}
              className="shrink-0 md:hidden"
            />
            <Button {...withdraw} className="shrink-0 max-md:hidden">
              {t("withdraw")}
            </Button>
          </>
        )}
      </div>
      {sessions.length > 0 && (
        <>
          <ParticipationDetails sessions={sessions} onSessionClicked={onSessionClicked} />
          <WithdrawalDrawer
            isOpen={isWithdrawing}
            description={t("modal.description", { count: places })}
            // What is over stays in the records.
            sessions={sessions.filter(({ sessionEnd }) => sessionEnd > now)}
            gatheringId={gathering.id}
            viewerIsNotTargetedRegistered={gathering.viewerIsNotTargetedRegistered}
            handleCloseClick={() => setIsWithdrawing(false)}
          />
        </>
      )}
    </section>
  );
};
