/*
 * Shows a pinned folder as a card inside a link to that folder's documents.
 */
import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { HighlightCard } from "./HighlightCard";
import type { SpotlightCardCompanyFolderFragment } from "./HomeSpotlight.generated";

interface SpotlightCardCompanyFolderProps {
  folder: SpotlightCardCompanyFolderFragment;
  className?: string | undefined;
}

export const SpotlightCardCompanyFolder = ({
  folder: { id, folderName },
  className,
}: SpotlightCardCompanyFolderProps) => {
  const { t } = useTranslation("communication");
  // No picture is passed, so FallbackImage gets no source. The icon is the same as on an article's
  // card: the name beside it tells the two apart.
  return (
    <Link to="/home/documents/$folderId" params={{ folderId: id }} className="block rounded-xl">
      <HighlightCard
        title={folderName}
        type={{
          icon: "ArchiveOutline",
          name: t("components.highlightCard.categories.companyFolder"),
        }}
        className={className}
      />
    </Link>
  );
};
