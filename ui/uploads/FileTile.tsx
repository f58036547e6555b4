/*
 * Shows one file of a list in the state that its parent passes in: a progress bar while it
 * uploads, an error once that failed, and otherwise the size. The tile keeps no state of its own
 * and reports clicks through callbacks. The open button is stretched over the whole tile by its
 * after element, and the round buttons lie above that layer, so one tile can hold several targets.
 */
import { useTranslation } from "react-i18next";
import { formatFileSize } from "../../core/texts/formatFileSize";
import { cn } from "../cn";
import { coverOnLeave } from "../coverOnLeave";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import "./uploads.css";

interface FileTileProps {
  name: string;
  mimeType: string;
  /** In bytes. */
  size: number;
  /** Address of the file, for a picture's thumbnail. */
  src?: string | undefined;
  /**
   * An error outranks the thumbnail: a failed picture shows the warning icon even when src is
   * there.
   */
  status: "SUCCESS" | "UPLOADING" | "ERROR";
  /** From 0 to 1. */
  progress?: number;
  /**
   * Read only with the status ERROR, where it stands in the place of the size.
   */
  error?: string | undefined;
  /**
   * Takes away the remove button alone; opening and retrying depend on whether their callbacks are
   * given.
   */
  disabled?: boolean | undefined;
  onOpen?: (() => void) | undefined;
  onRetry?: (() => void) | undefined;
  onRemove: () => void;
}

/**
 * The relative class is needed: without a position of its own, the button would lie under the open
 * button's stretched layer, and a click on it would open the file.
 */
const TileButton = (props: { icon: KitIconName; label: string; onClick: () => void }) => (
  <button
    type="button"
    aria-label={props.label}
    title={props.label}
    onClick={props.onClick}
    className="relative grid size-9 shrink-0 place-items-center rounded-full text-neutral-dark transition-colors hover:bg-neutral-lighter"
  >
    <KitIcon name={props.icon} size={18} />
  </button>
);

/** One file with what became of it. */
export const FileTile = ({
  name,
  mimeType,
  size,
  src,
  status,
  progress = 0,
  error,
  disabled,
  onOpen,
  onRetry,
  onRemove,
}: FileTileProps) => {
  const { t, i18n } = useTranslation("common");
  // Both conditions count: a picture that has no address yet gets the document icon instead of a
  // broken image.
  const isPicture = src && mimeType.startsWith("image/");
  const hasFailed = status === "ERROR";

  return (
    <div
      ref={coverOnLeave}
      className={cn(
        "relative flex min-w-0 items-center gap-3 rounded-lg border border-neutral-lighter bg-white p-2 pr-1",
        hasFailed && "border-error bg-error-lighter",
      )}
    >
      <span className="grid size-11 shrink-0 place-items-center overflow-hidden rounded-md bg-neutral-lighter text-neutral-dark">
        {isPicture && !hasFailed ? (
          <img src={src} alt="" className="size-full object-cover" />
        ) : (
          <KitIcon name={hasFailed ? "WarningTriangleOutline" : "DocOutline"} size={20} />
        )}
      </span>
      <span className="flex min-w-0 grow flex-col gap-0.5">
        {onOpen ? (
          <button
            type="button"
            aria-label={t("fileUploadList.open", { name })}
            onClick={onOpen}
            className="min-h-6 truncate text-left text-body font-semibold after:absolute after:inset-0 hover:underline"
          >
            {name}
          </button>
        ) : (
          <span className="truncate text-body font-semibold">{name}</span>
        )}
        {status === "UPLOADING" ? (
          <progress
            value={progress}
            aria-label={t("fileUploadList.uploading", { name })}
            className="upload-progress"
          />
        ) : (
          <span
            role={hasFailed ? "alert" : undefined}
            className={cn("text-caption text-neutral-medium", hasFailed && "text-error")}
          >
            {hasFailed ? error : formatFileSize(size, i18n.language)}
          </span>
        )}
      </span>
      {onRetry && (
        <TileButton
          icon="RefreshOutline"
          label={t("fileUploadList.retry", { name })}
          onClick={onRetry}
        />
      )}
      {!disabled && (
        <TileButton
          icon="CrossOutline"
          label={t("fileUploadList.remove", { name })}
          onClick={onRemove}
        />
      )}
    </div>
  );
};
