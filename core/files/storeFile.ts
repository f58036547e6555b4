import { readErrorBody, RestError } from "../rest/rest";

/** Where a registered file goes, and what the storage wants to read before it. */
interface PresignedForm {
  url: string;
  fields: Record<string, unknown>;
}

export interface StoreOptions {
  /** Called with the part that has gone out, from 0 to 1. */
  onProgress?: (part: number) => void;
  signal?: AbortSignal;
}

/**
 * Posts a file's bytes to the storage: resolves once they are stored, and rejects otherwise. Not
 * `fetch`, which can't tell how much has gone out.
 */
export const storeFile = (
  { url, fields }: PresignedForm,
  file: File,
  { onProgress, signal }: StoreOptions = {},
): Promise<void> =>
  new Promise((resolve, reject) => {
    signal?.throwIfAborted();
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, String(value));
    // The storage ignores whatever follows the file.
    form.append("file", file, file.name);

    const request = new XMLHttpRequest();
    request.open("POST", url);
    request.upload.addEventListener("progress", ({ loaded, total }) =>
      onProgress?.(total ? loaded / total : 0),
    );
    request.addEventListener("load", () =>
      request.status >= 200 && request.status < 300
        ? resolve()
        : reject(new RestError(request.status, readErrorBody(request.responseText))),
    );
    request.addEventListener("error", () => reject(new TypeError("Network error")));
    request.addEventListener("abort", () => reject(new DOMException("Cancelled", "AbortError")));
    signal?.addEventListener("abort", () => request.abort(), { once: true });
    request.send(form);
  });
