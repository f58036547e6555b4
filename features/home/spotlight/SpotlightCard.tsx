/*
 * Picks the card component for a highlight by the __typename of its target, which also narrows the
 * target to the data that component takes. labelOf in the reorder dialog switches over the same
 * five kinds, so a new kind needs a case in both.
 */
import { GatheringSpotlightCard } from "./GatheringSpotlightCard";
import type { SpotlightCardFragment } from "./HomeSpotlight.generated";
import { SpotlightCardArticle } from "./SpotlightCardArticle";
import { SpotlightCardCompanyDocument } from "./SpotlightCardCompanyDocument";
import { SpotlightCardCompanyFolder } from "./SpotlightCardCompanyFolder";
import { SpotlightCardPublication } from "./SpotlightCardPublication";

interface SpotlightCardProps {
  spotlight: SpotlightCardFragment;
  className?: string;
}

/** One pinned thing, of whatever kind. */
export const SpotlightCard = ({ spotlight: { target }, className }: SpotlightCardProps) => {
  switch (target?.__typename) {
    case "Article":
      return <SpotlightCardArticle article={target} className={className} />;
    case "Publication":
      return <SpotlightCardPublication publication={target} className={className} />;
    case "CompanyDocument":
      return <SpotlightCardCompanyDocument document={target} className={className} />;
    case "CompanyFolder":
      return <SpotlightCardCompanyFolder folder={target} className={className} />;
    case "Gathering":
      return <GatheringSpotlightCard gathering={target} className={className} />;
    // A missing target or an unlisted kind draws nothing here, while the reorder dialog still
    // gives it a row.
    default:
      return null;
  }
};
