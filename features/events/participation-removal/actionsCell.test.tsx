// @vitest-environment happy-dom
import { cleanup, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import type { GatheringAccessType, GatheringStatus } from "../../../core/graphql/types.generated";
import { GatheringAdminParticipationsTableActionsCell } from "./GatheringAdminParticipationsTableActionsCell";
import { countPaid, heldPrices } from "./heldPrices";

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
    { ...ticket, price: 1500 },
    "REMOVE_TICKET",
    { isPaid: true, sessionPriceLabel: "€15", count: 2 },
  ],
  ["a free ticket", "UPCOMING", "ALLOW_ALL", 1, ticket, "REMOVE_TICKET", { isPaid: false }],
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

test.each([
  ["paid", false],
  ["waiting for their payment", true],
])("tickets are counted by price, and prices without any left out: %s", (_, hasPendingPayment) => {
  const price = (id: string, cents: number) => ({
    __typename: "GatheringSessionPrice" as const,
    id,
    name: id,
    price: cents,
  });
  const session = {
    __typename: "GatheringSession" as const,
    id: "s",
    name: "Morning",
    isPaid: true,
    viewerTicketCount: 0,
    prices: [price("adult", 1500), price("child", 500), price("baby", 0)],
  };
  const tickets = (priceId: string, ticketCount: number) => ({
    __typename: "GatheringInvitedUserPriceTickets" as const,
    priceId,
    ticketCount,
  });
  const held = heldPrices({
    sessions: [session],
    ticketsPerSession: [
      {
        __typename: "GatheringInvitedUserSessionTickets",
        sessionId: "s",
        ticketCount: 4,
        ticketsPerPrice: [tickets("child", 1), tickets("child", 2), tickets("baby", 1)],
      },
    ],
    hasPendingPayment,
  });
  expect(held.flatMap(({ prices }) => prices)).toEqual([
    { ...price("child", 500), count: 3, isPaid: !hasPendingPayment },
    { ...price("baby", 0), count: 1, isPaid: false },
  ]);
  expect(countPaid(held)).toBe(hasPendingPayment ? 0 : 3);
});
