/*
 * Renders a banner that links to the payment card's campaign page. The campaign comes from the
 * settings, and without an id there the banner disappears altogether. The caller's onClick runs on
 * the same click that follows the link, so it can tidy up around the navigation but doesn't have
 * to navigate itself.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { links } from "../../../core/settings/links";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { PlenvoCardReveal } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

interface SubventionPlenvoCardBannerProps {
  onClick: () => void;
  /** For narrow places: without its explanation. */
  compact?: boolean;
}

/** Tells holders of a gift allowance that it can become a payment card. */
export const SubventionPlenvoCardBanner = ({
  onClick,
  compact = false,
}: SubventionPlenvoCardBannerProps) => {
  const { t } = useTranslation();
  const plenvoCardCampaignId = links.APP_CARD_CAMPAIGN_ID;
  // An empty id hides the banner as well as a missing one; past this line the route parameter is
  // known to be set.
  if (!plenvoCardCampaignId) return null;
  // The picture is positioned absolutely, so the right padding is what keeps the text from running
  // under it. The subtitle needs both a banner that isn't compact and a screen from the lg
  // breakpoint up.
  return (
    <Link
      to="/explore/$campaignId"
      params={{ campaignId: plenvoCardCampaignId }}
      onClick={onClick}
      className="relative block overflow-hidden rounded-xl border-2 border-success bg-success-lighter p-4 pr-32 transition-shadow hover:shadow-md md:p-5 md:pr-36"
    >
      <img
        src={PlenvoCardReveal}
        alt="smartcard"
        className="absolute right-3 bottom-0 h-full max-h-24 object-contain object-right-bottom"
      />
      <Text type="heading-4" as="p" bold>
        <Translation
          i18nKey="translation:SubventionPlenvoCardBanner.cta"
          components={{ 1: <span className="text-success" /> }}
        />
      </Text>
      {!compact && (
        <Text className="mt-1 max-lg:hidden">
          <Translation
            i18nKey="translation:SubventionPlenvoCardBanner.subtitle"
            components={{ 1: <strong /> }}
          />
        </Text>
      )}
      <Text semibold as="span" className="mt-2 flex items-center gap-1.5 text-success">
        {t("SubventionPlenvoCardBanner.seeMore")}
        <KitIcon name="ArrowRightOutline" />
      </Text>
    </Link>
  );
};
