/*
 * Turns a pinned gathering into a HighlightCard inside a link to it. No onClick is passed, so the
 * card stays a span: a button within a link would not be valid HTML.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { HighlightCard } from "./HighlightCard";
import type { GatheringSpotlightCardFragment } from "./HomeSpotlight.generated";

interface GatheringSpotlightCardProps {
  gathering: GatheringSpotlightCardFragment;
  /**
   * Undefined may be passed outright, as SpotlightCard does when it has no class.
   */
  className?: string | undefined;
}

export const GatheringSpotlightCard = ({
  gathering: { id, name, gatheringCoverUrl },
  className,
}: GatheringSpotlightCardProps) => {
  const { t } = useTranslation("gathering");
  return (
    <Link to="/gathering/$gatheringId" params={{ gatheringId: id }} className="block rounded-xl">
      <HighlightCard
        title={name}
        picture={gatheringCoverUrl}
        type={{ icon: "CalendarCheckOutline", name: t("components.gatheringSpotlightCard.name") }}
        className={className}
      />
    </Link>
  );
};
