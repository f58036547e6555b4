/*
 * Shows until when something can be used: a date if there is one, otherwise a number of days,
 * otherwise a text for unknown.
 */
import { useTranslation } from "react-i18next";
import { formatDate } from "../../../core/dates/dates";
import { humanizeDuration } from "../../../core/dates/durations";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { expiryDate } from "./isOfferExpired";
import type { OfferExpirationFragment } from "./OfferPresentation.generated";

interface OfferExpirationProps {
  offer: OfferExpirationFragment;
  /** The last day, when it isn't the offer's own. */
  date?: Date | null;
}

/** Until when the offer, or what is bought with it, can be used. */
export const OfferExpiration = ({ offer, date = expiryDate(offer) }: OfferExpirationProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "campaignDetails.offers.offer.expiration",
  });
  // Not every offer type has a product; the check also narrows the type, so that expiresInDays can
  // be read.
  const days = "product" in offer ? offer.product.expiresInDays : null;

  const value = () => {
    // The default replaces only an undefined date. A caller that passes null skips the offer's own
    // date and gets the days or the unknown text.
    if (date) return formatDate(date, "L");
    // A span of 0 days counts as unknown, just like null.
    if (!days) return t("unknown");
    return t("expiresInDays", { distance: humanizeDuration({ days }, "days") });
  };
  return (
    <Text type="caption" className="flex items-center gap-1.5 text-neutral-dark">
      <KitIcon name="CalendarCheckOutline" size={16} className="shrink-0" />
      <span>
        <strong className="font-semibold">{t("label")}</strong> {value()}
      </span>
    </Text>
  );
};
