import { ContentLoader } from "../../../ui/skeletons/ContentLoader";

/** Stands for a card of usual height. */
export const PublicationCardSkeleton = () => (
  <ContentLoader className="block h-96 w-full">
    <rect width="100%" height="100%" rx="16" />
  </ContentLoader>
);
