/*
 * Words how full a session is. With a cap and open registrations it tells the places left; without
 * a cap, or once registrations are over, it tells the places taken.
 */
import { useTranslation } from "react-i18next";
import { useNow } from "../../../core/timing/useNow";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface GatheringSessionPlacesProps {
  currentTicketCount: number;
  maxTicketCount?: number | null;
  registrationEnd?: Date | null;
  isShort?: boolean;
  className?: string;
}

/** How many places are left or, once that no longer matters, how many people come. */
export const GatheringSessionPlaces = ({
  currentTicketCount: current,
  maxTicketCount: max,
  registrationEnd,
  isShort = false,
  className,
}: GatheringSessionPlacesProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringUserSessionBlock" });
  const now = useNow();
  // With nobody registered and no cap there is nothing to tell, whereas 0 of 20 is still shown.
  if (!current && !max) return null;
  // Without an end, registrations never count as over; at the very moment of the end they are
  // still open.
  const isOver = registrationEnd != null && now > registrationEnd;

  const places = () => {
    if (isOver || max == null)
      return (
        <span>
          <span className="font-semibold">{current}</span>
          {"\u00A0"}
          {t("currentPlaces", { count: current })}
        </span>
      );
    // With 4 of 20 places taken, this gives 16 left, followed by (4/20).
    const left = { count: max - current };
    return (
      <span className="flex flex-wrap gap-x-1.5">
        {isShort ? (
          t("remainingTickets", left)
        ) : (
          <span className="font-semibold">{t("remainingPlaces", left)}</span>
        )}
        <span>
          ({current}/{max})
        </span>
      </span>
    );
  };

  return (
    <Text as="div" type="caption" className={cn("flex items-start gap-2", className)}>
      <KitIcon name="UsersOutline" className="mt-0.5 shrink-0" />
      {places()}
    </Text>
  );
};
