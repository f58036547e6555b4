/*
 * Draws the square tiles that stand before documents and folders. Both are hidden from screen
 * readers and share their shape through one class string.
 */
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";

/**
 * Keys are upper case, as the ending is before the lookup; a lower case key would never match.
 */
const looks: Partial<Record<string, string>> = {
  PDF: "bg-error-lighter text-error",
  XLS: "bg-success-lighter text-success",
  XLSX: "bg-success-lighter text-success",
  CSV: "bg-success-lighter text-success",
  DOC: "bg-info/10 text-info",
  DOCX: "bg-info/10 text-info",
};

const tile = "grid size-11 shrink-0 place-items-center rounded-lg";

/** Tells documents apart at a glance, by the ending of their file. */
export const FileTypeTile = ({ fileName }: { fileName: string }) => {
  // "report.docx" gives DOCX, found above and shown as "DOC"; "archive.tar.gz" gives GZ, which has
  // no look and falls back to the neutral icon.
  const ending = /\.([^.]+)$/.exec(fileName)?.[1]?.toUpperCase() ?? "";
  const look = looks[ending];
  return (
    <span
      aria-hidden
      className={cn(tile, "text-note font-bold", look ?? "bg-neutral-lighter text-neutral-dark")}
    >
      {look ? ending.slice(0, 3) : <KitIcon name="DocOutline" size={20} />}
    </span>
  );
};

export const FolderTile = () => (
  <span aria-hidden className={cn(tile, "bg-primary-lightest text-primary-dark")}>
    <KitIcon name="FolderDuplicateOutline" size={22} />
  </span>
);
