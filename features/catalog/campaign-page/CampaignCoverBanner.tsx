import type { ReactNode } from "react";
import { ProgressivePicture } from "../../../ui/pictures/ProgressivePicture";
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
        <div className="absolute inset-0 hidden flex-col items-center justify-center gap-2 bg-neutral-darkest/45 px-10 pb-10 text-center text-white md:flex">
          {subtitle}
          <Text
            type="heading-1"
            className="text-5xl leading-tight font-bold wrap-anywhere line-clamp-2"
          >
            {title}
          </Text>
        </div>
      </>
    )}
  </div>
);
