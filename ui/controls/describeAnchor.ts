const controls =
  'a[href], button:not(:disabled), input:not(:disabled), select:not(:disabled), textarea:not(:disabled), [tabindex]:not([tabindex="-1"])';

const saysSomething = (element: Element) =>
  Boolean(
    element.textContent?.trim() || element.querySelector('[aria-label], img[alt]:not([alt=""])'),
  );

/**
 * Ties a tip's text to what it stands on: to the control in it, else to the anchor itself, which
 * then can be focused. Gives the function that undoes it.
 */
export const describeAnchor = (anchor: HTMLElement, text: string) => {
  const control = anchor.querySelector(controls);
  if (control?.getAttribute("aria-label") === text) return undefined;
  const insideControl = anchor.parentElement?.closest(controls);
  const attributes: Record<string, string> =
    control || saysSomething(anchor)
      ? { "aria-description": text }
      : { role: "img", "aria-label": text };
  if (!control && !insideControl) attributes.tabindex = "0";

  const target = control ?? anchor;
  for (const [name, value] of Object.entries(attributes)) target.setAttribute(name, value);
  return () => {
    for (const name of Object.keys(attributes)) target.removeAttribute(name);
  };
};
