import { platform } from "./bridge";

// Where the bridge's module for browsers keeps it.
const key = "_capuid";

/** A browser's lasting identifier, at once; the phone app has its own, which the bridge knows. */
export const browserId = (): string | undefined => {
  if (platform() !== "web" || !window.isSecureContext) return undefined;
  const id = localStorage.getItem(key) ?? crypto.randomUUID();
  localStorage.setItem(key, id);
  return id;
};
