// @vitest-environment happy-dom
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import i18next from "i18next";
import { beforeEach, expect, test, vi } from "vitest";
import texts from "../../public/locales/en/errors.json";
import { listenToToasts } from "../notices/toasts";
import { RestError } from "../rest/rest";
import type { ApiGraphQLError } from "./graphqlErrors";
import { matchApiError } from "./matchApiError";
import { showApiError } from "./showApiError";

await i18next.init({ lng: "en", resources: { en: { errors: texts } } });

const failure = (...errors: Partial<ApiGraphQLError>[]) =>
  new CombinedGraphQLErrors({ errors: errors.map((error) => ({ message: "", ...error })) });
const coded = (code: string, more = {}) => failure({ extensions: { code, ...more } });
const general = "An unexpected error occurred";
const network = new TypeError("Failed to fetch");

/** By id: a toast takes the place of an earlier one that has the same. */
const shown = new Map<string | undefined, unknown>();
const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
listenToToasts((command) => "show" in command && shown.set(command.show.id, command.show.content));
beforeEach(() => {
  shown.clear();
  warn.mockClear();
});

test.each([
  ["a network failure", network, [general], 0],
  ["a plain error", new Error("x"), [general], 0],
  ["a known code with a text", coded("address/cannot-locate"), ["Address not found on map"], 0],
  ["a known code without a text", coded("auth/invalid-password"), [general], 1],
  ["a text whose code isn't known", coded("identity-provider/not-found"), [general], 0],
  ["a validation error without fields", coded("validation-error", { fields: {} }), [general], 0],
  [
    "too small an amount",
    failure({ extensions: { exception: { code: "amount_too_small" } } }),
    [texts.api.amount_too_small],
    0,
  ],
  ["the same failure twice", failure({}, {}), [general], 0],
  [
    "two errors",
    failure(
      { extensions: { code: "address/cannot-locate" } },
      { extensions: { code: "payment-limit/ceiling-reached" } },
    ),
    ["Address not found on map", texts.api["payment-limit/ceiling-reached"]],
    0,
  ],
])("%s is told once, in words", (_, error, toasts, warnings) => {
  showApiError(error);
  expect([...shown.values()]).toEqual(toasts);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

test("a form that marks its fields gets no toast; without a form nothing stays silent", () => {
  const error = coded("validation-error", { fields: { email: { isEmail: "x" } } });
  const onField = vi.fn();
  showApiError(error, onField);
  expect(onField.mock.calls).toEqual([[{ email: "isEmail" }]]);
  expect([...shown.values()]).toEqual([]);
  showApiError(error);
  expect([...shown.values()]).toEqual([general]);
});

test("each code finds its handler, everything else the default, once", () => {
  const handlers = { default: vi.fn(), "cart/x": vi.fn() };
  matchApiError(failure({ extensions: { code: "cart/x" } }, {}), handlers);
  matchApiError(new RestError(400, { code: "cart/x" }), handlers);
  matchApiError(network, handlers);
  matchApiError(coded("toString"), handlers);
  expect(handlers["cart/x"]).toHaveBeenCalledTimes(2);
  expect(handlers.default).toHaveBeenCalledTimes(3);
});
