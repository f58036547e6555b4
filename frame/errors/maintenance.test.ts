// @vitest-environment happy-dom
import { isRedirect } from "@tanstack/react-router";
import { expect, test, vi } from "vitest";
import { createGraphqlClient } from "../../core/graphql/client";
import { toRouterContext } from "../session/routerContext";
import { loadMaintenance } from "./maintenance";
import { parisHour } from "./parisHour";

// Paris is one hour ahead of UTC in January and two in July: 13:30Z falls in 14h, and 22:00Z is
// already midnight, written 0h and not 24h.
test.each([
  ["2026-01-15T13:30:00Z", "14h"],
  ["2026-07-15T22:00:00Z", "0h"],
  ["2026-07-15T05:00:00+02:00", "5h"],
  ["soon", undefined],
  [undefined, undefined],
])("the end %j is %j on the clocks of Paris", (moment, hour) =>
  expect(parisHour(moment)).toBe(hour),
);

vi.spyOn(console, "error").mockImplementation(() => {});

/**
 * Folds the three outcomes into one value to compare: the maintenance found, the path of a
 * redirect, or "failure" for another error.
 */
const load = (answer: () => Response) =>
  loadMaintenance({
    context: toRouterContext(createGraphqlClient(async () => answer())),
  }).catch((error: unknown) => (isRedirect(error) ? error.options.to : "failure"));

const data = { endsAt: "2026-01-15T13:30:00Z" };
const errors = [{ message: "Closed", extensions: { code: "maintenance/in-progress", data } }];

// The maintenance must be found both beside data and in a 503 without any, while an ordinary
// answer leads back to "/".
test.each([
  ["in an answer", () => Response.json({ data: { viewer: null }, errors }), data],
  ["in a failed answer", () => Response.json({ errors }, { status: 503 }), data],
  ["no maintenance", () => Response.json({ data: { viewer: null } }), "/"],
  [
    "no answer",
    () => {
      // Thrown inside the async fetch, so the client sees a rejected request, as without a
      // network.
      throw new TypeError("Failed to fetch");
    },
    "failure",
  ],
])("%s", async (_name, answer, result) => expect(await load(answer)).toEqual(result));
