import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { HighlightCard } from "./HighlightCard";
import type { SpotlightCardPublicationFragment } from "./HomeSpotlight.generated";

interface SpotlightCardPublicationProps {
  publication: SpotlightCardPublicationFragment;
  className?: string | undefined;
}

export const SpotlightCardPublication = ({
  publication: { id, title, coverURL },
  className,
}: SpotlightCardPublicationProps) => {
  const { t } = useTranslation("communication");
  return (
    <Link
      to="/home/publications/$publicationId"
      params={{ publicationId: id }}
      className="block rounded-xl"
    >
      <HighlightCard
        title={title}
        picture={coverURL}
        type={{
          icon: "ArchiveOutline",
          name: t("components.highlightCard.categories.publication"),
        }}
        className={className}
      />
    </Link>
  );
};
