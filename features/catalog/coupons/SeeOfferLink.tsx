import { useTranslation } from "react-i18next";
import { safeUrl } from "../../../core/links/safeUrl";
import { Button } from "../../../ui/controls/Button";
import { ButtonAnchor } from "../../../ui/controls/ButtonLink";
import { useSearchInsights } from "../search-index/useSearchInsights";

interface SeeOfferLinkProps {
  href: string | null | undefined;
  disabled: boolean;
  campaignId: string;
  queryID: string | undefined;
}

/** Leads to the partner's page of an offer whose code stands beside it. */
export const SeeOfferLink = ({ href, disabled, campaignId, queryID }: SeeOfferLinkProps) => {
  const { t } = useTranslation();
  const { convertedObjectIds } = useSearchInsights();
  const address = safeUrl(href);
  const label = t("campaignDetails.offers.offer.seeOfferButton");
  if (!address) return null;
  if (disabled)
    return (
      <Button disabled variant="stroke" className="grow md:grow-0">
        {label}
      </Button>
    );
  return (
    <ButtonAnchor
      href={address}
      target="_blank"
      rel="noopener noreferrer"
      variant="stroke"
      className="grow md:grow-0"
      onClick={() =>
        convertedObjectIds({ eventName: "Offer Link Clicked", objectIDs: [campaignId], queryID })
      }
    >
      {label}
    </ButtonAnchor>
  );
};
