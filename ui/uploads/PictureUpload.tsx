/*
 * Lays an invisible button over its children, which opens the file dialog through a hidden input
 * and uploads the picture chosen there. The upload and the caller's onSuccess run one after the
 * other in the same try, so a failure of either ends in a toast. The children are not touched:
 * showing the new picture is up to onSuccess.
 */
import { useRef, useState, type ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { matchApiError } from "../../core/errors/matchApiError";
import type { FileType } from "../../core/graphql/types.generated";
import { toast } from "../../core/notices/toasts";
import { useAttempt } from "../../core/notices/useAttempt";
import { cn } from "../cn";
import { ProgressRing } from "./ProgressRing";
import { toUploadError } from "./uploadError";
import { useAttachmentCreate, type UploadedPicture } from "./useAttachmentCreate";

interface PictureUploadProps {
  type: FileType;
  /** What follows may fail as the upload does: it is told, and can be tried again, in the same way. */
  onSuccess: (picture: UploadedPicture) => unknown;
  onUploadingChange?: (isUploading: boolean) => void;
  className?: string;
  /** What a click replaces: in practice a person's avatar. */
  children: ReactNode;
}

/** A picture that a click replaces with one from the person's own. */
export const PictureUpload = ({
  type,
  onSuccess,
  onUploadingChange,
  className,
  children,
}: PictureUploadProps) => {
  const { t } = useTranslation(["common", "errors"]);
  const input = useRef<HTMLInputElement>(null);
  const upload = useAttachmentCreate({ type, isPictureUpload: true });
  const attempt = useAttempt();
  // Undefined when idle; 0 already counts as uploading.
  const [progress, setProgress] = useState<number>();
  const isUploading = progress !== undefined;

  const handleFile = async (file: File) => {
    setProgress(0);
    onUploadingChange?.(true);
    try {
      // Awaiting onSuccess too keeps the ring and the blocked button until the caller's own step
      // is done.
      await onSuccess(await upload(file, { onProgress: setProgress }));
    } catch (error) {
      matchApiError(error, {
        "file/payload-too-large": () => toast.error(t("errors:fileTooLarge")),
        default: () => toast.error(toUploadError(error).message),
      });
    }
    setProgress(undefined);
    onUploadingChange?.(false);
  };

  // The button is marked with aria-disabled and not disabled, so it keeps the focus during an
  // upload; its click handler has to turn clicks away itself.
  return (
    <div className={cn("relative w-fit", className)}>
      {children}
      {isUploading && <ProgressRing value={progress} />}
      <button
        type="button"
        aria-label={t("common:pictureUpload.label")}
        aria-busy={isUploading}
        aria-disabled={isUploading}
        onClick={() => !isUploading && input.current?.click()}
        className="absolute inset-0 rounded-lg"
      />
      <input
        ref={input}
        type="file"
        accept="image/*"
        hidden
        onChange={({ target }) => {
          const file = target.files?.[0];
          // Emptied so that choosing the same file again still fires a change. The file has to be
          // taken out before.
          target.value = "";
          if (file) void attempt(() => handleFile(file));
        }}
      />
    </div>
  );
};
