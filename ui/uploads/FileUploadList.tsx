/*
 * Uploads several files as they are chosen and shows each as a tile. Files go from the drop zone
 * through handleFiles into useUploadList, which is given the function from useUpload to check,
 * register and store a single file. The list keeps the entries; this component adds only the
 * notice about too many files and works out the free room on each render. An error comes back on
 * its entry, and a RefusedFile gets no retry button, since the same file would be refused again.
 */
import { useEffect, useEffectEvent, useRef, useState, type ReactNode, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { isAcceptedFile } from "../../core/files/fileKinds";
import { storeFile, type StoreOptions } from "../../core/files/storeFile";
import type { FileType } from "../../core/graphql/types.generated";
import { openInNewTab } from "../../core/links/openInNewTab";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { Text } from "../text/Text";
import { FileDropZone } from "./FileDropZone";
import { FileTile } from "./FileTile";
import { useFileUploadListCreateMutation } from "./FileUploadList.generated";
import { RefusedFile, refusedFile } from "./uploadError";
import { useUploadList, type UploadItem } from "./useUploadList";

export interface FileUploadListProps {
  uploadType: FileType;
  /** In bytes; none or 0: any size. */
  maxSize?: number;
  /**
   * Said in place of the general message when a file is larger than maxSize.
   */
  maxSizeErrorLabel?: string;
  maxFileCount?: number;
  /** Said once the list is full. */
  maxFileMessage?: string;
  /** Media types, separated by commas. */
  accept?: string;
  /** Shown under the list. */
  info?: ReactNode;
  /** The text of the drop zone. */
  children?: ReactNode;
  /**
   * Where the list starts from. To bring in other files later, FileUploadListField mounts the
   * component anew under another key.
   */
  defaultValue?: UploadItem[] | null | undefined;
  /**
   * Gets the whole list of stored files, not just what changed; an upload that fails brings no
   * call.
   */
  onChange?: (items: UploadItem[]) => void;
  /** Files on their way are not in the list yet: hold the sending of a form meanwhile. */
  onUploadingChange?: (isUploading: boolean) => void;
  disabled?: boolean | undefined;
  status?: "error" | undefined;
  id?: string;
  "aria-describedby"?: string | undefined;
  className?: string;
  ref?: Ref<HTMLInputElement>;
}

type Rules = Pick<FileUploadListProps, "uploadType" | "maxSize" | "maxSizeErrorLabel" | "accept">;

/**
 * Gives the function that uploads one file and resolves to its record's id. Both checks throw
 * before the mutation, so a file that breaks the rules is never registered.
 */
const useUpload = ({ uploadType, maxSize, maxSizeErrorLabel, accept }: Rules) => {
  const [register] = useFileUploadListCreateMutation();

  return async (file: File, options: StoreOptions): Promise<string> => {
    // The limit itself passes: with 64, a file of 64 bytes goes on and one of 65 is refused. This
    // comes before the type check because it needs no waiting.
    if (maxSize && file.size > maxSize)
      throw maxSizeErrorLabel ? new RefusedFile(maxSizeErrorLabel) : refusedFile("maximumSize");
    if (!(await isAcceptedFile(file, accept))) throw refusedFile("type");
    const { name: fileName, type: mimetype, size } = file;
    const { data } = await register({
      variables: { input: { fileName, mimetype, size, type: uploadType } },
    });
    // Without a record there is nowhere to send the bytes, so an empty answer ends the upload
    // here.
    if (!data?.fileCreate) throw new Error("FileCreate mutation failed");
    await storeFile(data.fileCreate, file, options);
    // Given out only after the storage has taken the bytes, so that a registered file whose upload
    // failed does not count as stored.
    return data.fileCreate.file.id;
  };
};

/** Files that are uploaded as soon as they are chosen. */
export const FileUploadList = ({
  maxFileCount = Infinity,
  maxFileMessage,
  info,
  children,
  defaultValue,
  onChange,
  onUploadingChange,
  disabled,
  status,
  id,
  className,
  ref,
  ...rules
}: FileUploadListProps) => {
  const { t } = useTranslation("common");
  // Serves to find the drop zone's input after a removal, as ref belongs to the caller.
  const root = useRef<HTMLDivElement>(null);
  const upload = useUpload(rules);
  const list = useUploadList({ defaultValue, upload, onChange });
  const [hasTooMany, setHasTooMany] = useState(false);
  // Infinity when there is no limit, and slice then takes every file. Uploads that are still
  // running are counted too.
  const room = maxFileCount - list.count;

  // Calls the latest onUploadingChange without being a dependency of the effect, so a parent that
  // passes a new function on each render does not set it off again.
  const reportUploading = useEffectEvent((value: boolean) => onUploadingChange?.(value));
  // Runs on mounting too, so the parent hears the first state as well as each change.
  useEffect(() => reportUploading(list.isUploading), [list.isUploading]);

  // Takes the first files that fit and leaves the rest: with room for 2 and 3 chosen, two are
  // uploaded and the notice appears. A later choice that fits clears it.
  const handleFiles = (files: File[]) => {
    setHasTooMany(files.length > room);
    list.add(files.slice(0, room));
  };
  // The notice about too many files goes with any removal, as it spoke of an earlier choice.
  const handleRemove = (entryId: string) => {
    setHasTooMany(false);
    list.remove(entryId);
    // The button that had the focus goes with its file; a full list opens again first.
    requestAnimationFrame(() => root.current?.querySelector("input")?.focus());
  };

  // A full list shows the caller's message if there is one. Without it, the general notice appears
  // only when the last choice went beyond the room, not merely because the list is full.
  const fullMessage =
    (room <= 0 && maxFileMessage) || (hasTooMany && t("fileUploadList.error.maximumFiles"));

  return (
    <div ref={root} className={cn("@container flex w-full flex-col gap-3", className)}>
      {/* Files that can only be looked at need no room for more. */}
      {!(disabled && list.entries.length > 0) && (
        <FileDropZone
          ref={ref}
          id={id}
          aria-describedby={rules["aria-describedby"]}
          accept={rules.accept}
          multiple={maxFileCount > 1}
          disabled={disabled || room <= 0}
          status={status}
          onFiles={handleFiles}
        >
          {children}
        </FileDropZone>
      )}
      {fullMessage && (
        <Text type="caption" as="output" className="text-neutral-dark">
          {fullMessage}
        </Text>
      )}
      {list.entries.length > 0 && (
        <ul aria-label={t("fileUploadList.files")} className="grid gap-2 @xl:grid-cols-2">
          {list.entries.map((entry) => (
            <li key={entry.entryId} className="min-w-0">
              <FileTile
                name={entry.name}
                mimeType={entry.mimeType}
                size={entry.size}
                src={entry.src}
                status={entry.status}
                progress={entry.progress}
                error={entry.error?.message}
                disabled={disabled}
                onOpen={
                  entry.status === "SUCCESS" && entry.src
                    ? () => void openInNewTab(entry.src)
                    : undefined
                }
                onRetry={
                  entry.status === "ERROR" && !(entry.error instanceof RefusedFile)
                    ? () => void list.retry(entry)
                    : undefined
                }
                onRemove={() => handleRemove(entry.entryId)}
              />
            </li>
          ))}
        </ul>
      )}
      {/* A region around the list itself would read its buttons too, and each file twice. */}
      <div aria-live="polite" className="sr-only">
        {list.entries
          .filter((entry) => entry.file && entry.status === "SUCCESS")
          .map(({ entryId, name }) => (
            <p key={entryId}>{t("fileUploadList.added", { name })}</p>
          ))}
      </div>
      {info && (
        <div className="flex gap-2 text-caption text-neutral-medium">
          <KitIcon name="InfoCircleOutline" className="mt-0.5 shrink-0" />
          <div>{info}</div>
        </div>
      )}
    </div>
  );
};
