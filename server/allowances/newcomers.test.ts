// @vitest-environment node
import { expect, test } from "vitest";
import { createApp } from "../app";
import { Backend } from "../backend";
import { visit } from "../testing";
import { grantId } from "./grants";
import { isInForce } from "./state";

test("who comes to an allowance after its first day hears of it once, as soon as they can", async () => {
  const backend = new Backend({ instant: true });
  const { db, clock } = backend;
  const app = createApp(backend);
  const person = backend.userByEmail("employee@demo.example");
  const membership = db.memberships.get(person?.membershipId);
  // It must be in force already, as only an open allowance takes newcomers.
  const allowance = db.subventions.find(
    (one) => one.companyId === person?.companyId && isInForce(one, clock.now()),
  );
  if (!person || !membership || !allowance) throw new Error("the first data has changed");
  const told = () =>
    db.notifications
      .where(({ userId, type }) => userId === person.id && type === "SUBVENTION_PUBLISHED")
      .map(({ targetId }) => targetId);
  const { ask } = await visit(app, "employee");
  const look = () => ask("{ viewer { id } }");
  // This first request sends whatever news is still due, so that `before` holds it all.
  await look();
  const before = told();

  // Without a grant and with the membership deactivated, the person is no longer meant, and the
  // next request must neither give a share nor tell of one.
  db.subventionGrants.remove(grantId(allowance.id, person.id));
  membership.deactivatedAt = clock.now().toISOString();
  await look();
  expect(told()).toEqual(before);

  membership.deactivatedAt = null;
  await look();
  // The request before gives the share and tells of it; this one must not tell again.
  await look();
  expect(told()).toEqual([...before, allowance.id]);
});
