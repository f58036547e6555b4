/*
 * Explains below a cart line what keeps it from being bought. Expired and sold-out lines also get
 * a "not available" note, with a link to the offer if it has a campaign; a line that merely
 * exceeds the stock gets the remaining count alone. It renders nothing for a line in order, which
 * lets the parent's `empty:hidden` wrapper collapse.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Text } from "../../../ui/text/Text";
import type { CartLine, LineStock } from "./lineStock";

interface CartLineItemAvailabilityProps {
  line: CartLine;
  stock: LineStock;
}

/** Why a line can't be bought as it stands; nothing when it can. */
export const CartLineItemAvailability = ({ line, stock }: CartLineItemAvailabilityProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.cartLineItem" });
  const { hasExpired, offer } = line;
  const isUnavailable = hasExpired || stock.isOutOfStock;
  if (!isUnavailable && !stock.isExceeded) return null;

  // The order matters: a line that is both expired and sold out is reported as expired, and the
  // remaining count is given only when neither holds.
  const reason = () => {
    if (hasExpired) return t("expired");
    if (stock.isOutOfStock)
      return t(
        offer.displayNoMoreItemsAvailableMessage ? "noRemainingArticles" : "messageOutOfStock",
      );
    return t("lowStockRemaining", { count: stock.stock ?? 0 });
  };
  return (
    <div className="flex flex-wrap gap-x-2 text-error @xl:justify-end">
      <Text type="caption">{reason()}</Text>
      {isUnavailable && (
        <Text type="caption">
          <strong>{t("notAvailable")}</strong>{" "}
          {offer.campaign && (
            <Link
              to="/explore/$campaignId"
              params={{ campaignId: offer.campaign.id }}
              className="underline underline-offset-2"
            >
              {t("seeOffer")}
            </Link>
          )}
        </Text>
      )}
    </div>
  );
};
