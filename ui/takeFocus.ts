/**
 * A ref for what takes the place of a pressed button or a sent form: it is read out, and the keyboard
 * goes on from there.
 */
export const takeFocus = (element: HTMLElement | null): void => element?.focus();
