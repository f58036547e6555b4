import { isVisible } from "../isVisible";

const fields = [
  "input:not([type=file], [type=hidden])",
  "textarea",
  "select",
  "[contenteditable=true]",
]
  .map((field) => `form ${field}:not(:disabled)`)
  .join();

const firstField = (panel: HTMLElement) =>
  [...panel.querySelectorAll<HTMLElement>(fields)].find((field) => isVisible(field));

/**
 * Who opens a panel with a form can write at once, also when the form is still loading. On phones the
 * keyboard would cover half of what they have not read yet.
 */
export const firstFocus = (panel: HTMLElement | null) => {
  if (!panel || matchMedia("(pointer: coarse)").matches) return panel;
  const field = firstField(panel);
  if (field) return field;
  const observer = new MutationObserver(() => {
    const isWaiting = document.activeElement === panel;
    const loaded = isWaiting ? firstField(panel) : undefined;
    loaded?.focus();
    if (loaded || !isWaiting) observer.disconnect();
  });
  observer.observe(panel, { childList: true, subtree: true });
  return panel;
};
