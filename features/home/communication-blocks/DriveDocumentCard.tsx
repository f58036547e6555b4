/*
 * Draws a card for one document with its folder, date, name and a download button, and a
 * placeholder of the same frame. The download hook gets the document's id and name and gives back
 * the action and the flag that puts the button into its loading state. Since each card calls the
 * hook itself, one card's download does not make the others look busy.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { Button } from "../../../ui/controls/Button";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { FileTypeTile } from "../../communication/documents-drive-data/FileTypeTile";
import type { DriveDocumentCardFragment } from "./HomeCommunicationBlocks.generated";
import { useCompanyDocumentDownload } from "../../communication/document-download/useCompanyDocumentDownload";

interface DriveDocumentCardProps {
  document: DriveDocumentCardFragment;
  className?: string;
}

/**
 * Shared by card and placeholder, so that border, padding and gap stay alike when one replaces the
 * other.
 */
const frame =
  "flex min-w-0 items-center gap-3 rounded-xl border border-neutral-lighter bg-white p-3 pl-4 shadow-sm";

export const DriveDocumentCard = ({ document, className }: DriveDocumentCardProps) => {
  // The first namespace is the default; keys from the second need the "translation:" prefix.
  const { t } = useTranslation(["communication", "translation"]);
  // The name may be null: the heading is then left out, while the hook and the button's label
  // still receive the null.
  const { id, name, parent, updatedAt } = document;
  const { isDownloading, download } = useCompanyDocumentDownload(id, name);
  return (
    <article className={cn(frame, className)}>
      <FileTypeTile fileName={name} />
      <div className="min-w-0 grow">
        <Text type="caption" className="truncate text-neutral-medium">
          {t("components.driveDocumentCard.metadata", {
            folderName: parent?.name,
            date: updatedAt,
          })}
        </Text>
        {name && (
          <Text as="h3" semibold className="truncate">
            {name}
          </Text>
        )}
      </div>
      <Button
        variant="ghost"
        iconOnly="DownloadOutline"
        loading={isDownloading}
        aria-label={t("translation:companyDrive.common.content.type.document.download", { name })}
        onClick={() => void download()}
      />
    </article>
  );
};

const CardSkeleton = () => (
  <div className={frame}>
    <Skeleton className="size-11 rounded-lg" />
    <div className="grow">
      <Skeleton.Typography type="caption" rows={[50]} />
      <Skeleton.Typography rows={[75]} />
    </div>
    <Skeleton className="m-2 size-7 rounded-md" />
  </div>
);
// Hangs the placeholder on the card, so whoever imports the card has both.
DriveDocumentCard.Skeleton = CardSkeleton;
