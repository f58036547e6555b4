/** Whether an element is drawn. Safari can be asked for it only from 17.4 on. */
export const isVisible = (element: Element, options?: CheckVisibilityOptions): boolean =>
  element.checkVisibility?.(options) ??
  (element.getClientRects().length > 0 && getComputedStyle(element).visibility === "visible");
