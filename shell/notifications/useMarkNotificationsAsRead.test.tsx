// @vitest-environment happy-dom
import { ApolloProvider } from "@apollo/client/react";
import { renderHook, waitFor } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { createGraphqlClient } from "../../core/graphql/client";
import {
  MobileNotificationButtonDocument,
  useMobileNotificationButtonQuery,
} from "../../frame/header/NotificationButton.generated";
import { useMarkNotificationsAsRead } from "./useMarkNotificationsAsRead";

// The client reports refusals there.
vi.spyOn(console, "error").mockImplementation(() => {});

/**
 * Starts at 3, a count that can be told apart both from the 0 of a marked list and from the
 * optimistic answer's 1.
 */
const viewer = { __typename: "User", id: "1", unreadNotificationsCount: 3 } as const;

/** Shows the unread count of a screen that marks all as read, and lets the test answer. */
const openNotifications = () => {
  // One entry for each request that the client makes: its length counts them, and calling an entry
  // answers that request.
  const answers: ((body: object) => void)[] = [];
  const client = createGraphqlClient(
    () =>
      new Promise((resolve) => {
        answers.push((body) => resolve(Response.json(body)));
      }),
  );
  // Puts the viewer into the cache first, so the count of 3 is there without an answer from the
  // server.
  client.writeQuery({ query: MobileNotificationButtonDocument, data: { viewer } });
  const { result } = renderHook(
    () => {
      // The same cached count feeds the hook and is returned, so the result follows each change
      // that the hook makes to the cache.
      const current = useMobileNotificationButtonQuery().data?.viewer;
      useMarkNotificationsAsRead(current);
      return current?.unreadNotificationsCount;
    },
    {
      wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
    },
  );
  return { answers, result };
};

test.each([
  ["stays at zero once the server agrees", { data: { notificationsRead: 3 } }, 0],
  ["comes back when the server refuses", { errors: [{ message: "Refused" }] }, 3],
])("the count goes at once, and %s", async (_what, body, count) => {
  const { answers, result } = openNotifications();
  // Nothing has been answered yet, so this 0 can only come from the optimistic update.
  await waitFor(() => expect(result.current).toBe(0));
  await waitFor(() => expect(answers).toHaveLength(1));
  answers[0]!(body);
  // In the first case the count is 0 already, so the check below would pass before the answer had
  // been taken in. The pause also leaves time for a wrongly repeated request to show up.
  await new Promise((resolve) => setTimeout(resolve, 20));
  await waitFor(() => expect(result.current).toBe(count));
  // Neither answer sends it again.
  expect(answers).toHaveLength(1);
});
