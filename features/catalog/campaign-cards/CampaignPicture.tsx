import { useState } from "react";
import { cn } from "../../../ui/cn";

interface CampaignPictureProps {
  src: string | null | undefined;
  /** None for a picture that only decorates. */
  alt?: string;
  className?: string;
}

/** A picture of a campaign's card: it loads when the card comes near the screen. */
export const CampaignPicture = ({ src, alt = "", className }: CampaignPictureProps) => {
  const [failedSrc, setFailedSrc] = useState<string>();
  return (
    <img
      src={src && src !== failedSrc ? src : "/placeholder.svg"}
      alt={alt}
      loading="lazy"
      decoding="async"
      onError={() => src && setFailedSrc(src)}
      className={cn("object-cover", className)}
    />
  );
};
