/** A ref for what takes a form's place: focused, it is read out, and the keyboard goes on from there. */
export const focusOnMount = (element: HTMLElement | null) => element?.focus();
