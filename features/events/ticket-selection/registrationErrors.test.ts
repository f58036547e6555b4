// @vitest-environment happy-dom
import { CombinedGraphQLErrors } from "@apollo/client/errors";
import { expect, test, vi } from "vitest";
import { matchRegistrationError } from "./registrationErrors";

// Covers the three ways a count arrives: 3 is passed on with the text, while 0 and a missing
// number both lead to the text for no places left.
test("each reason of a refusal is told, with the places that are left", () => {
  const tell = vi.fn();
  // The last code has no handler of its own and must end in the default text.
  const extensions = [
    { code: "gathering-session/not-enough-ticket", nbTicketLeft: 3 },
    { code: "gathering-session/not-enough-ticket", nbTicketLeft: 0 },
    { code: "gathering/not-enough-ticket" },
    { code: "gathering/too-many-sessions" },
  ];
  matchRegistrationError(
    new CombinedGraphQLErrors({
      errors: extensions.map((one) => ({ message: "", extensions: one })),
    }),
    tell,
  );
  // An error that is no GraphQL answer, such as a failed fetch, must be told as well.
  matchRegistrationError(new TypeError("Failed to fetch"), tell);
  // Each call of tell has one argument, so flattening gives the refusals in the order they were
  // told.
  expect(tell.mock.calls.flat()).toEqual([
    { key: "notEnoughSessionTicket", count: 3 },
    { key: "notEnoughSessionTicketNoTicketLeft" },
    { key: "notEnoughGatheringTicketNoTicketLeft" },
    { key: "default" },
    { key: "default" },
  ]);
});
