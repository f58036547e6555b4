/*
 * Draws catalogue cards from a fixed list of campaigns, then one loading skeleton in the same
 * grid. The list covers three kinds of discount and one campaign without information, along with
 * names, types and categories of uneven length.
 */
import { CatalogCampaignCard } from "../../features/catalog/campaign-cards/CatalogCampaignCard";
import { CatalogCampaignCardSkeleton } from "../../features/catalog/campaign-cards/CatalogCampaignCardSkeleton";
import type { CampaignCardInformationFragment } from "../../features/catalog/campaign-cards/CampaignCards.generated";
import { FavoriteOrigin } from "../../features/catalog/favourites/favouriteOrigins";
import { LogoSquareImage, NewsletterNimo } from "../../ui/pictures/pictures";
import { Specimen } from "../Specimen";

/**
 * Only the discount has to be given; without the other arguments the card has no fund subventions
 * and is not a favourite. The campaign id is the same for all of them, so it can't tell two cards
 * apart.
 */
const information = (
  discount: CampaignCardInformationFragment["discount"],
  fundSubventionsCount = 0,
  isFavorite = false,
): CampaignCardInformationFragment => ({
  __typename: "CampaignCardInfos",
  campaignId: "1",
  isFavorite,
  fundSubventionsCount,
  discount,
});

const campaigns = [
  {
    name: "Cinema tickets",
    types: ["URL", "TICKET", "BASE"],
    categories: ["Cinema", "Going out", "Families"],
    info: information({ __typename: "PercentageDiscount", percent: 32.9 }, 2, true),
  },
  {
    name: "A gift card whose name is long enough to need more than the two lines that a card has",
    types: ["GIFT_CARD"],
    categories: ["A category with a name that is far too long"],
    info: information(
      { __typename: "FlatDiscount", amount: 1250, currency: "EUR", percentComputed: null },
      12,
    ),
  },
  {
    name: "Loyalty points",
    types: ["COUPON_PUBLIC", "URL"],
    categories: [],
    info: information(
      {
        __typename: "RewardDiscount",
        quantity: 500,
        description: "points given at the first order",
      },
      1,
    ),
  },
  { name: "Nothing known yet", types: [], categories: ["Sport"], info: undefined },
];

/**
 * info is taken out because the card expects it as campaignInfo; the rest of the entry is spread
 * as it is. The position in the list decides the pictures: entries 0 and 2 get a thumbnail, 1 and
 * 3 get null, and entry 3 also goes without a logo. Reordering the list therefore changes which
 * case is shown. Names serve as keys and must stay unique.
 */
const CampaignCards = () => (
  <Specimen title="campaign cards">
    <div className="grid w-full grid-cols-[repeat(auto-fill,minmax(min(256px,100%),1fr))] gap-6">
      {campaigns.map(({ info, ...campaign }, i) => (
        <CatalogCampaignCard
          key={campaign.name}
          campaignId="1"
          brand="Brand"
          campaignThumbnailUrl={i % 2 ? null : NewsletterNimo}
          brandLogoUrl={i === 3 ? null : LogoSquareImage}
          campaignInfo={info}
          pageTrackingValue={FavoriteOrigin.catalogPage}
          {...campaign}
        />
      ))}
      <CatalogCampaignCardSkeleton />
    </div>
  </Specimen>
);

export default CampaignCards;
