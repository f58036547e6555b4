/** Editors may take pictures where they are dropped, without asking for it before. */
const isInEditor = (target: EventTarget | null) =>
  target instanceof HTMLElement && target.isContentEditable;

const keepOut = (event: DragEvent) => {
  const { dataTransfer, defaultPrevented, target, type } = event;
  if (defaultPrevented || !dataTransfer?.types.includes("Files")) return;
  if (type === "dragover" && isInEditor(target)) return;
  event.preventDefault();
  dataTransfer.dropEffect = "none";
};

/** The browser would open a file that is dropped beside its field, some in the place of the page. */
export const keepFilesOut = (): (() => void) => {
  const over = new AbortController();
  for (const type of ["dragover", "drop"] as const)
    window.addEventListener(type, keepOut, { signal: over.signal });
  return () => over.abort();
};
