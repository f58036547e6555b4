/*
 * Checks the notifications query of the application itself against the seeded data, then against
 * notifications about records of many kinds. The first test goes through two accounts, to see that
 * reading stays personal. The second writes straight to the database before it opens the app on
 * it.
 */
import { expect, test } from "vitest";
import { print } from "graphql";
import { ViewerNotificationsDocument } from "../../shell/notifications/ViewerNotifications.generated";
import { createApp } from "../app";
import { Backend } from "../backend";
import { visit } from "../testing";
import { notify } from "./notify";

const count = "{ viewer { unreadNotificationsCount } }";

test("every type can be shown, and reading marks only one's own", async () => {
  const app = createApp();
  const [admin, employee] = [await visit(app, "admin"), await visit(app, "employee")];
  const types = new Set<string>();
  for (const { ask } of [admin, employee]) {
    const { data, errors } = await ask(print(ViewerNotificationsDocument), { take: 100 });
    expect(errors).toBeUndefined();
    const viewer = data?.viewer as { notificationsPagination: { nodes: { type: string }[] } };
    for (const { type } of viewer.notificationsPagination.nodes) types.add(type);
  }
  // Twelve types from the everyday list, which the employee gets in full, and six more that only
  // administrators get.
  expect(types.size).toBe(18);

  // Taken before the administrator reads, so that the comparison at the end shows the employee's
  // count untouched.
  const before = await employee.ask(count);
  const { data } = await admin.ask("mutation { notificationsRead }");
  expect(data?.notificationsRead).toBeGreaterThan(0);
  expect((await admin.ask(count)).data).toEqual({ viewer: { unreadNotificationsCount: 0 } });
  expect(await employee.ask(count)).toEqual(before);
});

test("the list stays whole, whatever records its notifications are about", async () => {
  const backend = new Backend({ instant: true });
  const { db, clock } = backend;
  const admin = backend.userByEmail("admin@demo.example");
  if (!admin) throw new Error("the first data has changed");
  const context = { db, now: clock.now };
  // The target is found by its id alone, so pay-ins can go under the same notification type as
  // allowances.
  const about = [
    ...db.subventions.where(({ companyId }) => companyId === admin.companyId),
    ...db.payIns.where(({ companyId }) => companyId === admin.companyId),
  ];
  for (const { id } of about)
    notify(context, admin.id, { type: "SUBVENTION_PUBLISHED", targetId: id, authorId: null });

  // The app must be built on this backend, since a new one would lack the notifications just
  // added.
  const { ask } = await visit(createApp(backend), "admin");
  const { data, errors } = await ask(print(ViewerNotificationsDocument), { take: 100 });
  expect(errors).toBeUndefined();
  // Allowances say their name, but for the kinds that a notification can't hold.
  for (const { name } of db.subventions.where(
    ({ companyId, __typename }) =>
      companyId === admin.companyId &&
      !["SubventionDraft", "SubventionFixedPrice"].includes(__typename),
  ))
    expect(JSON.stringify(data)).toContain(JSON.stringify(name));
});
