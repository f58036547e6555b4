/*
 * Warns of the cart lines it is given, each named with a link to its campaign, until the person
 * closes it. Which lines belong here is decided by the caller.
 */
import { Link } from "@tanstack/react-router";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";
import { Alert } from "../../../ui/feedback/Alert";
import type { CartLine } from "./lineStock";

/** Names what must leave the cart before it can be paid. */
export const UnavailableLinesAlert = ({ lines }: { lines: readonly CartLine[] }) => {
  const { t } = useTranslation();
  // Kept for as long as the component is mounted: a changed list of lines doesn't open a closed
  // alert again.
  const [isOpen, setIsOpen] = useState(true);
  // Stands after the hooks, which React needs in the same order on each render. An empty list
  // leaves isOpen alone, so the alert can still appear once lines arrive.
  if (!isOpen || !lines.length) return null;
  return (
    <Alert color="warning" role="alert">
      <div className="flex items-start gap-2">
        <div className="min-w-0 flex-1">
          <strong>{t("cart.cart.notAvailableAlert.title")}</strong>
          <ul className="mt-1 list-disc pl-5">
            {lines.map(({ productVariant, offer }, i) => (
              <li key={i}>
                <Link
                  to="/explore/$campaignId"
                  params={{ campaignId: offer.campaign?.id ?? "" }}
                  className="underline underline-offset-2"
                >
                  {productVariant.product.name}
                </Link>
              </li>
            ))}
          </ul>
        </div>
        <IconButton
          icon="x"
          size="small"
          label={t("common:buttons.close")}
          onClick={() => setIsOpen(false)}
        />
      </div>
    </Alert>
  );
};
