/*
 * Shows a pinned document as a card that downloads it. There is no page to link to here, so the
 * card gets an onClick and becomes a button itself.
 */
import { useTranslation } from "react-i18next";
import { useCompanyDocumentDownload } from "../../communication/document-download/useCompanyDocumentDownload";
import { HighlightCard } from "./HighlightCard";
import type { SpotlightCardCompanyDocumentFragment } from "./HomeSpotlight.generated";
import { CompanyDocumentPlaceholder } from "../../../ui/pictures/pictures";

interface SpotlightCardCompanyDocumentProps {
  document: SpotlightCardCompanyDocumentFragment;
  className?: string | undefined;
}

export const SpotlightCardCompanyDocument = ({
  document: { id, documentName },
  className,
}: SpotlightCardCompanyDocumentProps) => {
  const { t } = useTranslation("communication");
  const { isDownloading, download } = useCompanyDocumentDownload(id, documentName);
  // The picture is the same placeholder for every document. isDownloading marks the button as busy
  // meanwhile, and void drops the promise that onClick has no use for.
  return (
    <HighlightCard
      title={documentName}
      picture={CompanyDocumentPlaceholder}
      type={{
        icon: "AttachmentOutline",
        name: t("components.highlightCard.categories.companyDocument"),
      }}
      onClick={() => void download()}
      isBusy={isDownloading}
      className={className}
    />
  );
};
