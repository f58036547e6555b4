/** A ref for what takes the place of a pressed button, so that the keyboard goes on from there. */
export const takeFocus = (element: HTMLElement | null): void => element?.focus();
