const labelsOf = (labels: Partial<Record<string, string>>) => (value: string) =>
  Object.hasOwn(labels, value) ? (labels[value] ?? value) : value;

/** How analytics name the mode of an audience. */
export const cohortTypeLabel = labelsOf({ ALL: "all", FILTER: "criteria", SELECT: "manual" });

/** How analytics name a kind of user import, in the application's words or the API's. */
export const importActionKey = labelsOf({
  automation: "automated_update",
  add: "add",
  USERS_ADD: "add",
  deactivate: "deactivate",
  USERS_DEACTIVATE: "deactivate",
  "emails-edit": "email_edit",
  USERS_EMAILS_EDIT: "email_edit",
  update: "update",
  USERS_UPDATE: "update",
  upsert: "global_update",
  USERS_UPSERT: "global_update",
});

/** How analytics name the state of a user import. */
export const importStatusAnalyticsLabel = labelsOf({
  DONE: "accepted",
  TO_CHECK: "to-validate",
  CANCELLED: "cancel",
  ERROR: "error",
  IN_PROGRESS: "in-progress",
  PENDING: "waiting-list",
});
