const controls =
  'a[href], button:not(:disabled), input:not(:disabled), select:not(:disabled), textarea:not(:disabled), [tabindex]:not([tabindex="-1"])';

const saysSomething = (element: Element) =>
  Boolean(
    element.textContent?.trim() || element.querySelector('[aria-label], img[alt]:not([alt=""])'),
  );

export interface Description {
  target: Element;
  attributes: Record<string, string>;
}

const describe = (anchor: HTMLElement, text: string): Description => {
  const control = anchor.querySelector(controls);
  const target = control ?? anchor;
  if (!text || control?.getAttribute("aria-label") === text) return { target, attributes: {} };
  const focusable = control ?? anchor.parentElement?.closest(controls);
  return {
    target,
    attributes: {
      ...(control || saysSomething(anchor)
        ? { "aria-description": text }
        : { role: "img", "aria-label": text }),
      ...(!focusable && { tabindex: "0" }),
    },
  };
};

/**
 * Ties a tip's text to what it stands on: to the control in it, else to the anchor itself, which
 * then can be focused. Touches only what changed since the last time: focus must not get lost.
 */
export const describeAnchor = (anchor: HTMLElement, text: string, last?: Description) => {
  const next = describe(anchor, text);
  for (const name of Object.keys(last?.attributes ?? {}))
    if (last?.target !== next.target || !(name in next.attributes))
      last?.target.removeAttribute(name);
  for (const [name, value] of Object.entries(next.attributes))
    if (next.target.getAttribute(name) !== value) next.target.setAttribute(name, value);
  return next;
};
