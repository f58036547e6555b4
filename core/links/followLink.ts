type Link = Partial<Pick<HTMLAnchorElement, "href" | "download" | "target" | "rel">>;

/** Follows a link that no screen shows, as a press on it would. */
export const followLink = (properties: Link): void => {
  const link = Object.assign(document.createElement("a"), properties);
  document.body.append(link);
  link.click();
  link.remove();
};
