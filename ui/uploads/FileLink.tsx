/*
 * Renders a stored file as one row that is a link: an icon picked by media type, the name cut to a
 * single line, and the size written for the current language. It keeps no state; the browser
 * follows the address itself, and the page it opens gets no handle on this one.
 */
import { useTranslation } from "react-i18next";
import { formatFileSize } from "../../core/texts/formatFileSize";
import { KitIcon } from "../icons/KitIcon";

interface FileLinkProps {
  /**
   * Left undefined, the row still shows, but its anchor leads nowhere.
   */
  href: string | undefined;
  name: string;
  /**
   * Only the start counts: "image/png" gets the picture icon, "application/pdf" the document one.
   */
  mimeType: string;
  /** In bytes. */
  size: number;
}

/** A stored file to read or download, in a tab of its own. */
export const FileLink = ({ href, name, mimeType, size }: FileLinkProps) => (
  <a
    href={href}
    target="_blank"
    rel="noopener noreferrer"
    className="flex min-w-0 items-center gap-3 rounded-lg border border-neutral-lighter bg-white p-2 pr-3 transition-colors hover:border-neutral-light hover:bg-neutral-lightest"
  >
    <span className="grid size-11 shrink-0 place-items-center rounded-md bg-neutral-lighter text-neutral-dark">
      <KitIcon name={mimeType.startsWith("image/") ? "PictureOutline" : "DocOutline"} size={20} />
    </span>
    <span className="flex min-w-0 grow flex-col">
      <span className="truncate text-body font-semibold">{name}</span>
      <span className="text-caption text-neutral-medium">
        {formatFileSize(size, useTranslation().i18n.language)}
      </span>
    </span>
    <KitIcon name="DownloadOutline" className="shrink-0 text-neutral-dark" />
  </a>
);
