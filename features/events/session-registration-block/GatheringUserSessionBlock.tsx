/*
 * Draws one session as a card: its information, the actions open to the person, a countdown, and a
 * footer with the ticket names. The session's dates, held against the current time, decide what
 * shows: a cancelled session loses banner, actions and countdown, while the end of registrations
 * takes away the actions. A person who holds a place at price 0 also gets a withdraw button, which
 * opens WithdrawalDrawer through the isWithdrawing state kept here. Registering is left to
 * RegisterButton, which gets the gathering and the set of joined sessions to find out whether
 * something stands in the way.
 */
import { useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import type { GatheringStatus } from "../../../core/graphql/types.generated";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { GatheringSessionTicketBanner } from "../pending-payment-chip/GatheringSessionTicketBanner";
import { RegisterButton } from "./RegisterButton";
import { SessionCountdown } from "./SessionCountdown";
import { SessionInformation } from "./SessionInformation";
import type { GatheringUserSessionBlockFragment } from "./SessionRegistrationBlock.generated";
import { isCancelled, sessionAllowance } from "./sessionState";
import { WithdrawalDrawer } from "./WithdrawalDrawer";

interface GatheringUserSessionBlockProps {
  session: GatheringUserSessionBlockFragment;
  gathering: {
    id: string;
    status: GatheringStatus;
    /**
     * Null stands for no limit; registrationObstacle then skips the check on joined sessions.
     */
    maxSessionPerUserCount: number | null;
    /**
     * Not used for the card itself, just handed on to the withdrawal form.
     */
    viewerIsNotTargetedRegistered: boolean;
  };
  /** Ids of the event's sessions in which the person holds places. */
  viewerSessionParticipation?: ReadonlySet<string>;
  hideBanner?: boolean;
  hideButton?: boolean;
  hideFooter?: boolean;
  className?: string;
  ref?: Ref<HTMLElement>;
}

const frame = "rounded-xl border border-neutral-lighter bg-white";
/**
 * Shared default for a missing participation set: the same object on every render, and counted as
 * no joined session.
 */
const none: ReadonlySet<string> = new Set();

/** One session, with the way to register and the way out. */
export const GatheringUserSessionBlock = ({
  session,
  gathering,
  viewerSessionParticipation = none,
  hideBanner = false,
  hideButton = false,
  hideFooter = false,
  className,
  ref,
}: GatheringUserSessionBlockProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserSessionBlock" });
  // Read once here, so dimming and actions are judged at the same moment within a render. The
  // chip, the button and the countdown call useNow for themselves.
  const now = useNow();
  const [isWithdrawing, setIsWithdrawing] = useState(false);
  const { prices, viewerTicketCount, viewerRegistrations } = session;
  const cancelled = isCancelled(session, gathering);
  // Dimming is only a matter of colour and disables nothing. An allowance of 0, from missing
  // quotas or quotas that add up to 0, greys the card even while registrations are open.
  const isDimmed = cancelled || now > session.sessionEnd || sessionAllowance(session) === 0;
  // The start of registrations is left out on purpose of this test: before it the column does
  // show, and RegisterButton is disabled with the reason in its tooltip. The end itself still
  // counts as open.
  const hasActions = !cancelled && now <= session.registrationEnd;
  // A ticket knows its price by id alone, so the amount is looked up in the session's prices. With
  // prices a at 0 and b at 25, one ticket for a among several for b is enough, while tickets for b
  // alone are not. An id that is not among the prices yields undefined, which is not 0, and so
  // doesn't count as free.
  const holdsFreePlace = viewerRegistrations.some(({ tickets }) =>
    tickets.some(({ priceId }) => prices.find(({ id }) => id === priceId)?.price === 0),
  );
  // Can turn false while the drawer is open, once the last free place is given back and the
  // session is read anew. The drawer is therefore rendered on mayWithdraw or isWithdrawing, so
  // that it isn't torn away before it is closed.
  const mayWithdraw = viewerTicketCount > 0 && holdsFreePlace;
  // The banner hangs over the card's upper edge, so the same flag also adds the outer margin and
  // the inner padding that make room for it.
  const hasBanner = !hideBanner && !cancelled && viewerTicketCount > 0;

  // SessionCountdown stands here twice and CSS shows one at a time: the one in the action column
  // from lg up, the one after it below lg. A change to one breakpoint needs the same change to the
  // other.
  return (
    <article
      ref={ref}
      id={session.id}
      className={cn(
        "relative",
        frame,
        hasBanner && "mt-4",
        isDimmed && "text-neutral-medium",
        className,
      )}
    >
      {hasBanner && (
        <GatheringSessionTicketBanner
          fullyRounded
          iconLeftName="TicketOutline"
          participantsCount={viewerTicketCount}
          registrations={viewerRegistrations}
          className="absolute -top-4 right-4 max-w-[calc(100%-2rem)]"
        />
      )}
      <div
        className={cn("flex flex-col gap-4 p-4 lg:flex-row lg:gap-6 lg:p-5", hasBanner && "pt-6")}
      >
        <SessionInformation session={session} isCancelled={cancelled} />
        {hasActions && !hideButton && (
          <div className="grid shrink-0 auto-cols-fr grid-flow-col gap-3 lg:w-44 lg:grid-flow-row lg:content-center lg:justify-items-center">
            {mayWithdraw && (
              <Button variant="stroke" color="danger" fluid onClick={() => setIsWithdrawing(true)}>
                {t("buttons.withdraw")}
              </Button>
            )}
            <RegisterButton
              gatheringId={gathering.id}
              session={session}
              event={gathering}
              joinedSessionIds={viewerSessionParticipation}
            />
            <SessionCountdown session={session} className="max-lg:hidden" />
          </div>
        )}
        {!cancelled && <SessionCountdown session={session} className="text-center lg:hidden" />}
      </div>
      {!hideFooter && (
        <Text
          type="caption"
          className="flex items-center gap-2 rounded-b-xl border-t border-neutral-lighter bg-neutral-lightest px-4 py-2.5 lg:px-5"
        >
          <KitIcon name="TicketOutline" className="shrink-0" />
          <span className="truncate">
            <strong>{t("ticket", { count: prices.length })} :</strong>
            {"\u00A0"}
            {prices.map(({ name }) => name).join(", ")}
          </span>
        </Text>
      )}
      {(mayWithdraw || isWithdrawing) && (
        <WithdrawalDrawer
          isOpen={isWithdrawing}
          sessions={[session]}
          gatheringId={gathering.id}
          viewerIsNotTargetedRegistered={gathering.viewerIsNotTargetedRegistered}
          handleCloseClick={() => setIsWithdrawing(false)}
        />
      )}
    </article>
  );
};

// Hangs on the component itself, so a caller needs one import for both. It shares the frame
// classes with the real card, which keeps border and corners the same when the content arrives.
GatheringUserSessionBlock.Skeleton = () => (
  <div className={cn(frame, "flex flex-col gap-2 p-4 lg:p-5")}>
    <Skeleton className="h-40 w-full rounded-lg" />
    <Skeleton.Typography type="heading-4" rows={[60]} />
    <Skeleton.Typography type="heading-3" rows={[40]} />
    <Skeleton.Typography rows={3} />
  </div>
);
