import { useEffect, useEffectEvent, useRef, useState } from "react";
import { previewUrl } from "../../core/files/fileKinds";
import type { StoreOptions } from "../../core/files/storeFile";
import { RefusedFile, toUploadError } from "./uploadError";

/** A stored file, as forms hold it. */
export interface UploadItem {
  id: string;
  src: string;
  mimeType: string;
  name: string;
  size: number;
  status: "SUCCESS";
}

interface UploadEntry extends Omit<UploadItem, "status"> {
  /** Its own, for a file has no id before it is stored. */
  entryId: string;
  status: "SUCCESS" | "UPLOADING" | "ERROR";
  progress: number;
  /** Only for files chosen here. */
  file?: File;
  error?: Error;
}

const isStored = (entry: UploadEntry) => entry.status === "SUCCESS";

const toItem = ({ id, src, mimeType, name, size }: UploadEntry): UploadItem => ({
  id,
  src,
  mimeType,
  name,
  size,
  status: "SUCCESS",
});

const toEntry = (item: UploadItem): UploadEntry => ({
  ...item,
  entryId: item.id,
  progress: 1,
});

export const idsOf = (items: { id: string }[] | null | undefined) =>
  (items ?? []).map(({ id }) => id).join();

interface UploadListOptions {
  defaultValue?: UploadItem[] | null | undefined;
  /** Sends one file and gives the id of its record. */
  upload: (file: File, options: StoreOptions) => Promise<string>;
  /** Called with the stored files whenever one joins or leaves. */
  onChange?: ((items: UploadItem[]) => void) | undefined;
}

/** Files on their way and files that have arrived. What leaves the list, or the page, is cancelled. */
export const useUploadList = ({ defaultValue, upload, onChange }: UploadListOptions) => {
  const [entries, setEntries] = useState(() => (defaultValue ?? []).map(toEntry));
  const running = useRef(new Map<string, AbortController>());
  const reported = useRef(idsOf(defaultValue));

  const patch = (entryId: string, changes: Partial<UploadEntry>) =>
    setEntries((all) =>
      all.map((entry) => (entry.entryId === entryId ? { ...entry, ...changes } : entry)),
    );

  const start = async ({ entryId, file }: UploadEntry) => {
    if (!file || running.current.has(entryId)) return;
    const abort = new AbortController();
    running.current.set(entryId, abort);
    patch(entryId, { status: "UPLOADING", progress: 0 });
    try {
      const id = await upload(file, {
        signal: abort.signal,
        onProgress: (progress) => patch(entryId, { progress }),
      });
      patch(entryId, { id, status: "SUCCESS" });
    } catch (error) {
      patch(entryId, { status: "ERROR", error: toUploadError(error) });
    } finally {
      running.current.delete(entryId);
    }
  };

  const add = (files: File[]) => {
    const added = files.map((file): UploadEntry => ({
      entryId: crypto.randomUUID(),
      id: "",
      src: previewUrl(file),
      mimeType: file.type,
      name: file.name,
      size: file.size,
      status: "UPLOADING",
      progress: 0,
      file,
    }));
    setEntries((all) => [...all, ...added]);
    for (const entry of added) void start(entry);
  };

  const remove = (entryId: string) => {
    running.current.get(entryId)?.abort();
    setEntries((all) => all.filter((entry) => entry.entryId !== entryId));
  };

  const report = useEffectEvent((items: UploadItem[]) => onChange?.(items));
  useEffect(() => {
    const stored = entries.filter(isStored).map(toItem);
    if (idsOf(stored) === reported.current) return;
    reported.current = idsOf(stored);
    report(stored);
  }, [entries]);

  useEffect(() => {
    const uploads = running.current;
    return () => {
      for (const abort of uploads.values()) abort.abort();
    };
  }, []);

  return {
    entries,
    /** Files that are or may still become part of the list. */
    count: entries.filter(({ error }) => !(error instanceof RefusedFile)).length,
    isUploading: entries.some(({ status }) => status === "UPLOADING"),
    add,
    remove,
    retry: start,
  };
};
