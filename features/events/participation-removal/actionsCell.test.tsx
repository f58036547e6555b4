// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { GatheringAccessType, GatheringStatus } from "../../../core/graphql/types.generated";
import { GatheringAdminParticipationsTableActionsCell } from "./GatheringAdminParticipationsTableActionsCell";
import { heldPrices } from "./heldPrices";

afterEach(cleanup);

const user = {
  __typename: "User" as const,
  id: "camille",
  email: "camille@demo.example",
  firstName: "Camille",
  lastName: "Rousseau",
  companyMembership: null,
};
const ticket = { sessionId: "s", sessionName: "Morning", priceId: "p", priceName: "Lunch" };

test.each<
  [string, GatheringStatus, GatheringAccessType, number, object, string | undefined, object?]
>([
  ["nobody registered", "UPCOMING", "TARGETED", 0, {}, undefined],
  ["a guest chosen by hand", "UPCOMING", "MANUAL_SELECTION", 0, {}, "REMOVE_INVITATION"],
  ["a participant", "UPCOMING", "MANUAL_SELECTION", 3, {}, "REMOVE_PARTICIPATIONS", { count: 3 }],
  [
    "paid tickets",
    "IN_PROGRESS",
    "ALLOW_ALL",
    2,
    { ...ticket, price: 1500, paidCount: 1 },
    "REMOVE_TICKET",
    { paidCount: 1, sessionPriceLabel: "€15", count: 2 },
  ],
  ["a free ticket", "UPCOMING", "ALLOW_ALL", 1, ticket, "REMOVE_TICKET", { paidCount: 0 }],
  ["an event that is over", "COMPLETED", "ALLOW_ALL", 2, {}, undefined],
  ["a cancelled event", "CANCELLED", "MANUAL_SELECTION", 0, {}, undefined],
])("what can be taken back: %s", (_, status, mode, ticketCount, more, action, payload = {}) => {
  const onActionClicked = vi.fn();
  render(
    <GatheringAdminParticipationsTableActionsCell
      gathering={{
        __typename: "Gathering",
        id: "g",
        status,
        access: { __typename: "GatheringAccess", id: "a", mode },
      }}
      user={user}
      ticketCount={ticketCount}
      onActionClicked={onActionClicked}
      {...more}
    />,
  );
  screen.queryByRole("button")?.click();
  const calls = onActionClicked.mock.calls.flat();
  expect(calls).toMatchObject(action ? [{ action, payload: { user, ...payload } }] : []);
});

test("tickets are counted by price, and prices without any left out", () => {
  const price = (id: string) => ({
    __typename: "GatheringSessionPrice" as const,
    id,
    name: id,
    price: 0,
  });
  const session = {
    __typename: "GatheringSession" as const,
    id: "s",
    name: "Morning",
    isPaid: false,
    viewerTicketCount: 0,
    prices: [price("adult"), price("child")],
  };
  const perPrice = { __typename: "GatheringInvitedUserPriceTickets" as const, priceId: "child" };
  const [held] = heldPrices(
    [session],
    [
      {
        __typename: "GatheringInvitedUserSessionTickets",
        sessionId: "s",
        ticketCount: 3,
        ticketsPerPrice: [
          { ...perPrice, ticketCount: 1, paidTicketCount: 0 },
          { ...perPrice, ticketCount: 2, paidTicketCount: 2 },
        ],
      },
    ],
  );
  expect(held?.prices).toEqual([{ ...price("child"), count: 3, paidCount: 2 }]);
});
