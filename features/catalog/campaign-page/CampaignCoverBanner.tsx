import type { ReactNode } from "react";
import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
import { WordsOnPicture } from "../../../ui/pictures/WordsOnPicture";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import type { CampaignCoverFragment } from "./CampaignPage.generated";

interface CampaignCoverBannerProps {
  cover: CampaignCoverFragment["cover"] | undefined;
  loading: boolean;
  title: ReactNode;
  subtitle: ReactNode;
}

/**
 * The picture across the page. Without one, the company's colour takes its place. Phones get a low
 * one: the first price must be in sight.
 */
export const CampaignCoverBanner = ({
  cover,
  loading,
  title,
  subtitle,
}: CampaignCoverBannerProps) => (
  <div className="relative h-48 overflow-hidden bg-linear-to-br from-primary-lighter to-primary-lightest md:h-80">
    {loading ? (
      <Skeleton className="size-full rounded-none" />
    ) : (
      <>
        <ProgressivePicture picture={cover} alt="campaign cover" className="object-cover" />
        {/* Beside the logo, and clear of the offers that stand over the lower edge. */}
        <WordsOnPicture className="hidden flex-col gap-1 pb-5 md:flex md:pr-8 md:pl-42 lg:pb-24 lg:pl-8 xl:pr-124 xl:pb-5 xl:pl-42">
          {subtitle}
          <Text
            type="heading-1"
            className="line-clamp-2 text-5xl leading-tight font-bold wrap-anywhere"
          >
            {title}
          </Text>
        </WordsOnPicture>
      </>
    )}
  </div>
);
