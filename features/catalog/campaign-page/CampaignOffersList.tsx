import { Fragment, useState } from "react";
import { useTranslation } from "react-i18next";
import { links } from "../../../core/settings/links";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Divider } from "../../../ui/controls/Divider";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { QueryError } from "../../../ui/feedback/QueryError";
import { Text } from "../../../ui/text/Text";
import { CampaignOfferItem } from "../coupons/CampaignOfferItem";
import { CartConfirmationDrawer } from "../ticket-holders/CartConfirmationDrawer";
import {
  CartConfirmationSlideContext,
  type ConfirmedItem,
} from "../ticket-holders/CartConfirmationSlideContext";
import type { CampaignAllowance } from "./campaignAllowance";
import { CampaignOffersSkeleton } from "./CampaignOffersSkeleton";
import type { useCampaignOffersQuery } from "./CampaignPage.generated";
import { chooseOffers } from "./chooseOffers";
import { OfferAlreadyUsed } from "./OfferAlreadyUsed";

interface CampaignOffersListProps {
  campaignId: string;
  /** While it isn't known which allowance changes the prices. */
  waiting: boolean;
  /** The page asks for the offers: it is there before this list's code. */
  query: ReturnType<typeof useCampaignOffersQuery>;
  activeSubventionEdge: CampaignAllowance | undefined;
  queryID: string | undefined;
}

const CampaignOffersList = ({
  campaignId,
  waiting,
  query: { data, loading, error, refetch },
  activeSubventionEdge,
  queryID,
}: CampaignOffersListProps) => {
  const { t } = useTranslation();
  const company = useSelectedCompany();
  const [currentCartConfirmationSlide, setCurrentCartConfirmationSlide] = useState<ConfirmedItem>();
  const offers = data?.catalog?.campaign?.offersPagination.nodes;
  if (waiting || (!offers && loading)) return <CampaignOffersSkeleton />;
  if (!offers && error) return <QueryError size="small" onRetry={() => refetch()} />;

  const { subsidised, general, allHidden } = chooseOffers(offers ?? [], {
    companyId: company.id,
    hiddenOffersCompanyIds: links.APP_HIDDEN_OFFERS_COMPANY_IDS,
    hiddenOfferIds: links.APP_HIDDEN_OFFER_IDS,
  });
  if (allHidden && !activeSubventionEdge) return <OfferAlreadyUsed />;
  if (!subsidised.length && !general.length) return <EmptyState size="small" className="py-6" />;

  const page = { campaignId, queryID };
  return (
    <CartConfirmationSlideContext
      value={{ currentCartConfirmationSlide, setCurrentCartConfirmationSlide }}
    >
      {subsidised.map((offer, index) => (
        <Fragment key={`subvention-${offer.id}-${activeSubventionEdge?.subvention.id}`}>
          {index > 0 && <Divider />}
          <CampaignOfferItem item={offer} subventionEdge={activeSubventionEdge} {...page} />
        </Fragment>
      ))}
      {subsidised.length > 0 && general.length > 0 && (
        <>
          <Divider />
          {/* The same offers follow once more: this says what the difference is. */}
          <Text type="caption" semibold as="h2" className="mb-4 text-neutral-medium">
            {t("campaignDetails.offers.withoutAllowance")}
          </Text>
        </>
      )}
      {general.map((offer, index) => (
        <Fragment key={offer.id}>
          {index > 0 && <Divider />}
          <CampaignOfferItem item={offer} {...page} />
        </Fragment>
      ))}
      <CartConfirmationDrawer opened={currentCartConfirmationSlide !== undefined} />
    </CartConfirmationSlideContext>
  );
};

export default CampaignOffersList;
