const controls = "a, button, input, select, textarea, label, [role='button'], [contenteditable]";

/** Whether a press landed on a control inside the row, which then answers it alone. */
export const isOnControl = (row: Element, target: EventTarget): boolean => {
  const control = target instanceof Element ? target.closest(controls) : null;
  // Menus and dialogs opened from a row stand elsewhere in the page, yet tell the row too.
  return !row.contains(target as Node) || (control !== null && row.contains(control));
};
