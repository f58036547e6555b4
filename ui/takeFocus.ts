const reached = new WeakSet<HTMLElement>();

/**
 * A ref for what takes the place of a pressed button or a sent form: it is read out, and the keyboard
 * goes on from there.
 */
export const takeFocus = (element: HTMLElement | null): void => {
  // What was only out of sight for a while doesn't take it again.
  if (!element || reached.has(element)) return;
  reached.add(element);
  element.focus();
};
