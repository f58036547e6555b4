/*
 * Stands in for lines that are still loading, inside the same DriveList, so that borders and
 * spacing match the real ones.
 */
import { ResponsiveSkeleton } from "../../../ui/skeletons/ResponsiveSkeleton";
import { DriveList } from "./DriveList";

/**
 * The rectangle fills the loader's height, so both values of 48 change together.
 */
const FolderLineSkeleton = () => (
  <ResponsiveSkeleton
    sm={{
      contentLoader: { width: "100%", height: 48 },
      children: <rect width="100%" height="48" rx="8" />,
    }}
  />
);

/** As many lines as are on their way. */
export const FolderLineSkeletons = ({ count }: { count: number }) => (
  <DriveList>
    {Array.from({ length: count }, (_, index) => (
      <FolderLineSkeleton key={index} />
    ))}
  </DriveList>
);
