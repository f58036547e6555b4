/** A block that portals go into, not yet in the page. */
export const createPortalContainer = (name: string) =>
  Object.assign(document.createElement("div"), { id: name });

export const appendPortalContainer = (container: HTMLElement) => document.body.append(container);
