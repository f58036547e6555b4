import { useTranslation } from "react-i18next";
import { HorizontalList } from "../../../ui/lists/HorizontalList";
import type { SpotlightCardFragment } from "./HomeSpotlight.generated";
import { SpotlightCard } from "./SpotlightCard";

interface SpotlightCarouselProps {
  highlights: readonly SpotlightCardFragment[];
  className?: string;
}

export const SpotlightCarousel = ({ highlights, className }: SpotlightCarouselProps) => {
  const { t } = useTranslation("home");
  return (
    <HorizontalList
      aria-label={t("components.homeViewSpotlight.title")}
      className={className}
      items={highlights}
      renderItem={(highlight) => <SpotlightCard spotlight={highlight} />}
    />
  );
};
