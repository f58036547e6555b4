/*
 * Exercises the development controls over HTTP: a test posts a wish to the control path, then
 * checks how an ordinary path answers. Each test creates its own app through start, and its wishes
 * and questions must go to that same app to have an effect on each other.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { post, visit } from "../testing";

const query = "query Viewer { viewer { id } }";

/**
 * ask sends no session, so an operation that works answers with a null viewer. That is how the
 * tests below tell success from a failure.
 */
const start = () => {
  const app = createApp();
  const control = (body: object) => post(app, "/dev/control", body);
  const ask = async () => {
    const answer = await post(app, "/api/graphql", { query, operationName: "Viewer" });
    return { status: answer.status, body: await answer.json() };
  };
  return { app, control, ask };
};

test("an operation fails as often as asked, then works again", async () => {
  const { control, ask } = start();
  await control({ fail: { operation: "Viewer", code: "order/not-found", times: 2 } });
  // A failure asked for with a code and no status keeps HTTP status 200 and puts the code among
  // the GraphQL errors. With times at 2, the first two calls get it and the third is answered.
  const failed = { status: 200, body: { errors: [{ extensions: { code: "order/not-found" } }] } };
  expect(await ask()).toMatchObject(failed);
  expect(await ask()).toMatchObject(failed);
  expect(await ask()).toEqual({ status: 200, body: { data: { viewer: null } } });

  await control({ fail: { operation: "Viewer", status: 503 } });
  expect(await ask()).toMatchObject({ status: 503 });
  await control({ fail: { operation: "Viewer", network: true } });
  // A cut connection has no status or body to compare: the call itself rejects.
  await expect(ask()).rejects.toThrow(/cut/);
});

test("a REST path fails too", async () => {
  const { app, control } = start();
  const path = "/api/v1/authentication/login";
  // REST calls are matched by their path, not by an operation name. The empty body sent below
  // would otherwise be refused with 400, so the 401 shows that the failure comes before the path's
  // own checks.
  await control({ fail: { operation: path, code: "auth/2fa-missing", status: 401 } });
  const answer = await post(app, path, {});
  expect([answer.status, await answer.json()]).toMatchObject([401, { code: "auth/2fa-missing" }]);
});

test("maintenance answers every operation until it ends", async () => {
  const { control, ask } = start();
  const endsAt = "2030-01-01T10:00:00.000Z";
  await control({ maintenance: { endsAt } });
  const extensions = { code: "maintenance/in-progress", data: { endsAt } };
  expect((await ask()).body).toMatchObject({ errors: [{ extensions }] });
  // An explicit null ends maintenance; leaving the field out would keep it going.
  await control({ maintenance: null });
  expect((await ask()).body).toEqual({ data: { viewer: null } });
});

test("the waiting room closes and opens", async () => {
  const { app, control } = start();
  const enter = async () => (await post(app, "/api/waiting-room", { userId: "me" })).json();
  expect(await enter()).toMatchObject({ status: "active" });
  await control({ waitingRoom: { metrics: { position: 7 } } });
  // Only the position was given, and toMatchObject lets the other metrics be present beside it.
  expect(await enter()).toMatchObject({
    status: "waiting",
    userId: "me",
    metrics: { position: 7 },
  });
});

test("the clock moves, and ends sessions that are over by then", async () => {
  const { app, control } = start();
  const { ask } = await visit(app, "employee");
  const answer = await control({ now: "2040-05-01T08:00:00.000Z" });
  // Compared to the minute, so that seconds which pass after the move do not matter.
  expect(await answer.json()).toEqual({ now: expect.stringMatching(/^2040-05-01T08:00/) });
  expect(await ask(query)).toEqual({ data: { viewer: null } });
});

test("a reset brings the first data back", async () => {
  const { app, control } = start();
  const { ask } = await visit(app, "employee");
  await control({ reset: true });
  // The session was started before the reset, so the same visitor is now nobody.
  expect(await ask(query)).toEqual({ data: { viewer: null } });
});

test("what is no known control is refused by name", async () => {
  const answer = await start().control({ delay: { operation: "Viewer", ms: -1 } });
  // The message is the path of the refused field, joined with dots.
  expect([answer.status, await answer.json()]).toMatchObject([400, { message: "delay.ms" }]);
});
