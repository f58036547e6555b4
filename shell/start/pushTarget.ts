/**
 * Turns a notification's payload into a path with two tables. Types in the items table open a
 * single entry by its id; these ones open a fixed page. A type in neither goes to "/home".
 */
const folders: Partial<Record<string, string>> = {
  BENEFICIARY_ACCEPTED: "/account/beneficiaries",
  BENEFICIARY_DELETED: "/account/beneficiaries",
  BENEFICIARY_REJECTED: "/account/beneficiaries",
  BENEFICIARY_REJECTED_FOLLOW_UP: "/account/beneficiaries",
  PUBLICATION_PUBLISHED: "/feed",
  USER_EMAIL_CHANGED: "/account",
  SUBVENTION_PUBLISHED: "/advantages",
};

/**
 * Here id is the name of the payload's field, not its value: articleId "7" gives
 * "/home/articles/7".
 */
const items: Partial<Record<string, { folder: string; id: string }>> = {
  ARTICLE_PUBLISHED: { folder: "/home/articles", id: "articleId" },
  DOCUMENT_PUBLISHED: { folder: "/home/documents", id: "folderId" },
  OFFER_PUBLISHED: { folder: "/explore", id: "campaignId" },
};

/** The page that a tapped notification leads to; "/home" when it names none. */
export const pushTarget = (payload: unknown): string => {
  const data = (payload ?? {}) as Record<string, unknown>;
  // A missing type becomes the text "undefined", which neither table holds.
  const type = String(data.notificationType);
  const item = items[type];
  const id = item && data[item.id];
  // The number 0 passes as an id, while an empty string would leave a path without its last
  // segment.
  if (item && (typeof id === "string" || typeof id === "number") && id !== "")
    return `${item.folder}/${encodeURIComponent(id)}`;
  return folders[type] ?? "/home";
};
