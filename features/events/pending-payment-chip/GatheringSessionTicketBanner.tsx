/*
 * Draws one tag for the places somebody holds in a session, or nothing without places. The
 * registrations decide which: a single pending one is enough for the payment chip to take the
 * place of the plain tag.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Tag } from "../../../ui/controls/Tag";
import type { KitIconName } from "../../../ui/icons/KitIcon";
import { GatheringPendingPaymentRegistrationChip } from "./GatheringPendingPaymentRegistrationChip";
import { unpaidPlaces, type Registration } from "./unpaidPlaces";

interface GatheringSessionTicketBannerProps {
  /** Places that the person holds. */
  participantsCount: number | null | undefined;
  /** Otherwise its right side is straight, for the edge of a card. */
  fullyRounded?: boolean;
  /**
   * Used for both tags, as is the shape, so that they look alike at the edge of a card.
   */
  iconLeftName: KitIconName;
  registrations?: readonly Registration[];
  className?: string;
}

/** Tells people that they take part, or that their places wait for a payment. */
export const GatheringSessionTicketBanner = ({
  participantsCount,
  fullyRounded = false,
  iconLeftName: iconLeft,
  registrations = [],
  className,
}: GatheringSessionTicketBannerProps) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.gatheringSessionTicketBanner",
  });
  // Covers 0, null and undefined. It comes before the look at the registrations, so unpaid ones
  // show nothing either without a count.
  if (!participantsCount) return null;
  // With 2 paid and 3 pending tickets the chip speaks of 3. That number covers all pending
  // registrations, while a press pays for the first of them, whose updatedAt also starts the shown
  // deadline.
  const { pending, count: unpaidCount } = unpaidPlaces(registrations);
  const shape = cn("min-h-8", !fullyRounded && "rounded-r-none");
  return (
    <div className={className}>
      {pending ? (
        <GatheringPendingPaymentRegistrationChip
          chipProps={{
            label: t("pendingPayment", { count: unpaidCount }),
            iconLeft,
            className: shape,
          }}
          pendingPaymentStart={pending.updatedAt}
          redirectToCheckout
          sessionRegistrationId={pending.id}
        />
      ) : (
        <Tag color="primary" iconLeft={iconLeft} className={shape}>
          {t("label", { count: participantsCount })}
        </Tag>
      )}
    </div>
  );
};
