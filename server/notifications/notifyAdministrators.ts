/*
 * Finds administrators by the role on their memberships and calls notify for each. Deactivated
 * memberships are passed over, and a company without administrators gets no notification.
 */
import type { Context } from "../context";
import { notify, type News } from "./notify";

/** Tells everybody who runs a company, in its name. */
export const notifyAdministrators = (
  context: Pick<Context, "db" | "now">,
  companyId: string,
  news: Omit<News, "authorId">,
): void => {
  const administrators = context.db.memberships.where(
    (one) => one.companyId === companyId && one.role === "ADMIN" && !one.deactivatedAt,
  );
  for (const { userId } of administrators)
    notify(context, userId, { ...news, authorId: companyId });
};
