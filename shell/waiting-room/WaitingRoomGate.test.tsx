// @vitest-environment happy-dom
import { act, cleanup, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { WaitingRoomGate } from "./WaitingRoomGate";

/**
 * vi.mock is moved above the imports, and vi.hoisted lifts track with it for the factory to use.
 * Being the same function at each render, it doesn't make the gate's effect run again.
 */
const track = vi.hoisted(() => vi.fn());
vi.mock("../../core/platform/device", () => ({ getDeviceId: async () => "device" }));
vi.mock("../../core/analytics/useTracking", () => ({ useTracking: () => ({ track }) }));

/**
 * Answers are used in order and kept as functions, so that one can throw and each call builds a
 * fresh Response, whose body can be read only once. When the list is empty, ask answers active.
 */
const answers: (() => Response)[] = [];
const ask = vi.fn(async (_url: string, _request: RequestInit) => answers.shift()?.() ?? active());
const say = (status: string, metrics = {}) => Response.json({ status, metrics });
const active = () => say("active");
const down = () => new Response("", { status: 503 });
/**
 * Without an interval the key is left out of the metrics, since spreading undefined adds nothing.
 */
const waitingFor = (refreshIntervalInSeconds?: number) => () =>
  say("waiting", { position: 4, ...(refreshIntervalInSeconds && { refreshIntervalInSeconds }) });

/**
 * The async variant also lets pending promises settle, so pass(0) is enough for an answer to
 * arrive, and act has React render it.
 */
const pass = (seconds: number) => act(() => vi.advanceTimersByTimeAsync(seconds * 1000));
const isLetIn = () => screen.queryByText("application") !== null;

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal("fetch", ask);
  vi.spyOn(console, "error").mockImplementation(() => {});
  window.history.replaceState(null, "", "/auth/claim-invitation?a=1&a=2&token=secret&b=3");
});
// The gate is unmounted while the fake timers are still in place, so its interval is cleared
// there. Answers left over would otherwise reach the next test.
afterEach(() => {
  cleanup();
  vi.useRealTimers();
  vi.restoreAllMocks();
  ask.mockClear();
  track.mockClear();
  answers.length = 0;
});

/**
 * The application shows before the first answer, because the status starts undefined; pass(0) then
 * brings that answer in.
 */
const enter = async (...planned: (() => Response)[]) => {
  answers.push(...planned);
  render(
    <WaitingRoomGate>
      <p>application</p>
    </WaitingRoomGate>,
  );
  expect(isLetIn()).toBe(true);
  await pass(0);
};

test("holds back while told so, reports each answer, and lets in again", async () => {
  await enter(waitingFor(), waitingFor());
  expect(isLetIn()).toBe(false);
  // Of a=1&a=2 the first value is sent, and the token is left out.
  expect(JSON.parse(String(ask.mock.calls[0]![1].body))).toEqual({
    userId: "device",
    http: { queryParameters: { a: "1", b: "3" }, referrer: "" },
  });
  await pass(10);
  expect(track.mock.calls).toEqual([
    ["waiting room", expect.objectContaining({ status: "waiting" })],
    ["waiting room", expect.objectContaining({ status: "waiting" })],
  ]);
  // Both planned answers are used up, so the request at 20 seconds gets active.
  await pass(10);
  expect(isLetIn()).toBe(true);
});

test("holds back whom the service can't say more to", async () => {
  // The schema must take null in these places: a parse error would count as no answer and let the
  // visitor in.
  const nothing = { position: null, waitTime: null, refreshIntervalInSeconds: null };
  const answer = { userId: null, joinedAt: null, lastSeenAt: null };
  await enter(
    () => Response.json({ status: "waiting", ...answer, metrics: nothing }),
    () => Response.json({ status: "waiting", ...answer, metrics: null }),
  );
  expect(isLetIn()).toBe(false);
  await pass(10);
  expect(isLetIn()).toBe(false);
});

test("follows the pace that it is given, and falls back to ten seconds", async () => {
  const thirty = waitingFor(30);
  await enter(thirty, thirty, waitingFor());
  // The first answer moves the pace from unset to 30, which brings one extra request at once.
  expect(ask).toHaveBeenCalledTimes(2);
  await pass(29);
  expect(ask).toHaveBeenCalledTimes(2);
  // The answer without a pace brings one more request at once.
  await pass(1);
  expect(ask).toHaveBeenCalledTimes(4);
  await pass(10);
  expect(ask).toHaveBeenCalledTimes(5);
});

test("a pace that changes with every answer never makes it ask without a pause", async () => {
  // The first answer sets 60 and brings the extra request. Its answer sets 61, but after an extra
  // one only the timer is renewed, so the count stays at two.
  await enter(...Array.from({ length: 50 }, (_, i) => waitingFor(60 + i)));
  await pass(5);
  expect(ask).toHaveBeenCalledTimes(2);
});

test.each([
  ["an error", down],
  ["no JSON", () => new Response("<html>")],
  ["another shape", () => Response.json([])],
  [
    "no network",
    () => {
      // Thrown inside the async ask, this becomes a rejected promise, as a failed fetch gives.
      throw new TypeError("Failed to fetch");
    },
  ],
])("lets in on %s, and goes on asking", async (_name, failure) => {
  await enter(waitingFor(), failure, waitingFor());
  expect(isLetIn()).toBe(false);
  // The failed answer sets the status to undefined, which shows the application, while the
  // ten-second timer keeps running and brings the next waiting.
  await pass(10);
  expect(isLetIn()).toBe(true);
  await pass(10);
  expect(isLetIn()).toBe(false);
});
