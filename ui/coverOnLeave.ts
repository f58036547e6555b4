/** How long after something has gone a press at its place may still have been meant for it. */
const coveredFor = 700;
const presses = ["pointerdown", "mousedown", "pointerup", "mouseup", "click"] as const;

type Press = Pick<MouseEvent, "clientX" | "clientY" | "detail">;

/**
 * Lies over the place of a press for a moment and keeps the next ones there to itself: for what a
 * press closes or leaves. Keys press too, and don't slip.
 */
export const coverPress = (
  { clientX, clientY, detail }: Press,
  duration: number = coveredFor,
): void => {
  if (!detail) return;
  const cover = document.createElement("div");
  cover.className = "fixed -top-5 -left-5 z-70 size-10";
  cover.style.translate = `${clientX}px ${clientY}px`;
  const over = new AbortController();
  const keep = (event: Event) => {
    if (event.target !== cover) return;
    // Neither does the focus move, nor does a layer beneath take it for a press beside itself.
    event.preventDefault();
    event.stopPropagation();
  };
  for (const type of presses)
    window.addEventListener(type, keep, { capture: true, signal: over.signal });
  document.body.append(cover);
  setTimeout(() => {
    cover.remove();
    over.abort();
  }, duration);
};

/**
 * A ref for what may go away under the pointer that pressed it: a list's row, a dialog. The second
 * press of a slow double one then does nothing, where it would hit what has come into its place.
 */
export const coverOnLeave = (element: HTMLElement | null): (() => void) | undefined => {
  if (!element) return undefined;
  let last: MouseEvent | undefined;
  const note = (event: MouseEvent) => {
    last = event;
  };
  const forget = () => {
    last = undefined;
  };
  element.addEventListener("click", note, true);
  element.addEventListener("keydown", forget, true);
  return () => {
    element.removeEventListener("click", note, true);
    element.removeEventListener("keydown", forget, true);
    if (last) coverPress(last);
  };
};
