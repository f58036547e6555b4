import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { showApiError } from "../../core/errors/showApiError";
import { previewUrl } from "../../core/files/fileKinds";
import { readDataUrl } from "../../core/files/readDataUrl";
import { openInNewTab } from "../../core/links/openInNewTab";
import { toast } from "../../core/notices/toasts";
import { env } from "../../core/settings/env";
import { cn } from "../cn";
import { Button } from "../controls/Button";
import { KitIcon } from "../icons/KitIcon";
import { RouteLeaveModalWarning } from "../navigation/RouteLeaveModalWarning";
import { Text } from "../text/Text";
import { Translation } from "../text/Translation";
import { FileDropZone } from "./FileDropZone";
import { FileTile } from "./FileTile";
import { sortFiles, type FileRules, type RejectionCode } from "./sortFiles";

/** However many files a screen asks for, they travel together in one request. */
const mostFiles = 5;

const reasons: Record<RejectionCode, string> = {
  "file-too-small": "minimumSize",
  "file-too-large": "maximumSize",
  "file-invalid-type": "type",
  "too-many-files": "maxFiles",
};

export interface DroppedFile {
  id: string;
  file: File;
  dataUrl: string;
}

const readEntry = async (file: File): Promise<DroppedFile> => ({
  id: crypto.randomUUID(),
  file,
  dataUrl: await readDataUrl(file),
});

const openFile = (file: File) => {
  const address = previewUrl(file);
  if (!openInNewTab(address)) return;
  // Long enough for the new window to read it.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
};

interface Base64MultiFilesDropperProps extends FileRules {
  /** Given the files as data addresses; answers whether they were taken. */
  onSubmit: (dataUrls: string[]) => Promise<boolean>;
  loading?: boolean;
  /** Files that were chosen before, where this takes the place of another dropper. */
  defaultFiles?: DroppedFile[] | undefined;
  onFilesChange?: (files: DroppedFile[]) => void;
  info?: string;
  className?: string;
}

/** Collects a few files for a screen that sends them itself, such as identity papers. */
export const Base64MultiFilesDropper = ({
  onSubmit,
  loading = false,
  defaultFiles = [],
  onFilesChange,
  info,
  className,
  ...rules
}: Base64MultiFilesDropperProps) => {
  const { t } = useTranslation(["translation", "errors"]);
  const zone = useRef<HTMLInputElement>(null);
  const [entries, setEntries] = useState(defaultFiles);
  const [isReading, setIsReading] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const { maxFileCount = Infinity } = rules;
  const reportFiles = useEffectEvent((files: DroppedFile[]) => onFilesChange?.(files));
  useEffect(() => reportFiles(entries), [entries]);
  const isFull = entries.length >= maxFileCount;

  const showReason = (code: RejectionCode) =>
    toast.error(t(`base64MultiFilesDropper.errors.${reasons[code]}`));

  const takeFiles = async (files: File[]) => {
    const { accepted, rejected } = await sortFiles(files, rules);
    if (rejected.length > maxFileCount) showReason("too-many-files");
    else for (const { codes } of rejected) codes.forEach(showReason);
    if (!accepted.length) return;
    if (entries.length + accepted.length > mostFiles) return showReason("too-many-files");

    const read = await Promise.allSettled(accepted.map(readEntry));
    const added = read.flatMap((result) => (result.status === "fulfilled" ? [result.value] : []));
    setEntries((all) => [...all, ...added]);
    if (added.length < accepted.length) toast.error(t("errors:default"));
  };

  const handleFiles = async (files: File[]) => {
    // Closed meanwhile, so that two quick drops can't pass the limit together.
    setIsReading(true);
    await takeFiles(files);
    setIsReading(false);
  };

  const remove = (id: string) => {
    setEntries((all) => all.filter((entry) => entry.id !== id));
    // The button that had the focus goes with its file; a full zone opens again first.
    requestAnimationFrame(() => zone.current?.focus());
  };

  const handleSubmit = async () => {
    if (!entries.length || isSubmitting) return;
    setIsSubmitting(true);
    try {
      if (await onSubmit(entries.map(({ dataUrl }) => dataUrl))) setEntries([]);
    } catch (error) {
      showApiError(error);
    }
    setIsSubmitting(false);
  };

  const label = env.APP_IS_MOBILE_NATIVE ? "mobileLabel" : "label";
  return (
    <div className={cn("flex flex-col gap-4", className)}>
      <RouteLeaveModalWarning shouldPrompt={entries.length > 0} />
      <Text bold>{t("base64MultiFilesDropper.title")}</Text>
      <FileDropZone
        ref={zone}
        accept={rules.accept}
        multiple
        disabled={isFull || isReading || isSubmitting}
        onFiles={(files) => void handleFiles(files)}
      >
        <Translation
          i18nKey={`base64MultiFilesDropper.${label}`}
          components={{ 1: <span className={cn("underline", !isFull && "text-primary-dark")} /> }}
        />
      </FileDropZone>
      <div className="flex gap-2 text-caption text-neutral-medium">
        <KitIcon name="InfoCircleOutline" className="mt-0.5 shrink-0" />
        <p>{info ?? <Translation i18nKey="base64MultiFilesDropper.info" />}</p>
      </div>
      {entries.length > 0 && (
        <ul className="grid gap-2 md:grid-cols-2 lg:grid-cols-3">
          {entries.map(({ id, file, dataUrl }) => (
            <li key={id} className="min-w-0">
              <FileTile
                name={file.name}
                mimeType={file.type}
                size={file.size}
                src={dataUrl}
                status="SUCCESS"
                disabled={isSubmitting}
                onOpen={() => openFile(file)}
                onRemove={() => remove(id)}
              />
            </li>
          ))}
        </ul>
      )}
      <Button
        loading={loading || isSubmitting}
        onClick={() => void handleSubmit()}
        className="self-start"
      >
        {t("base64MultiFilesDropper.submit")}
      </Button>
    </div>
  );
};
