import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { CampaignCategoriesLabel } from "./CampaignCategoriesLabel";
import type { CampaignBrandHeadlinesFragment } from "./CampaignPage.generated";

interface CampaignBrandHeaderProps {
  campaign: CampaignBrandHeadlinesFragment | undefined;
  loading: boolean;
}

/** The brand's logo over the cover's edge; on phones, where the cover has no room, its name too. */
export const CampaignBrandHeader = ({ campaign, loading }: CampaignBrandHeaderProps) => (
  <header className="relative flex items-start gap-4 px-4 md:px-8">
    <div className="-mt-8 grid size-24 shrink-0 place-items-center overflow-hidden rounded-xl border-4 border-white bg-white shadow-md md:-mt-14 md:size-28">
      {loading && <Skeleton className="size-16 rounded-full" />}
      {campaign?.brand.logo && (
        <ProgressivePicture
          preventBlur
          picture={campaign.brand.logo}
          alt="brand logo"
          className="object-contain"
        />
      )}
      {campaign && !campaign.brand.logo && (
        <span aria-hidden className="heading-1 text-primary-dark">
          {campaign.brand.name.charAt(0)}
        </span>
      )}
    </div>
    <div className="min-w-0 flex-1 pt-3.5 md:hidden">
      {loading && (
        <>
          <Skeleton.Typography type="heading-1" rows={[60]} />
          <Skeleton.Typography type="note" rows={[40]} />
        </>
      )}
      {campaign && (
        <>
          <Text type="heading-1" className="wrap-anywhere">
            {campaign.brand.name}
          </Text>
          <CampaignCategoriesLabel campaign={campaign} className="mt-1 text-neutral-medium" />
        </>
      )}
    </div>
  </header>
);
