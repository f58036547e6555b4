// @vitest-environment happy-dom
import { gql } from "@apollo/client";
import { beforeEach, expect, test, vi } from "vitest";

/**
 * Hoisted because vi.mock is moved above the imports: a plain const wouldn't have its value yet
 * when the factory runs.
 */
const loadPage = vi.hoisted(() => vi.fn());
vi.mock("../links/loadPage", () => ({ loadPage }));

/**
 * Imports only when called, so that after vi.resetModules all four modules come fresh and share
 * one state. Imported at the top instead, the test would publish modes and hear toasts on other
 * instances than those its client uses.
 */
const startPage = async () => ({
  ...(await import("../notices/toasts")),
  ...(await import("../session/person")),
  ...(await import("./client")),
  ...(await import("./userMode")),
});
let page: Awaited<ReturnType<typeof startPage>>;

interface Sent {
  headers: Headers;
  variables: Record<string, unknown>;
}

/**
 * Answers each request with the same object, turned into JSON anew each time, so a test may alter
 * it between two requests. What was sent is read from the request body, after all links have had
 * their turn.
 */
const exchange = (answer: unknown, status = 200) => {
  const sent: Sent[] = [];
  const client = page.createGraphqlClient(async (_url, init) => {
    const { variables } = JSON.parse(String(init?.body));
    sent.push({ headers: new Headers(init?.headers), variables });
    return Response.json(answer, { status });
  });
  return { client, sent };
};

const viewerQuery = gql`
  query Viewer {
    viewer {
      id
    }
  }
`;

const errors = vi.spyOn(console, "error").mockImplementation(() => {});
// The reset has to come before startPage, or the imports would return the modules of the test
// before, with the person and mode they remember. The mocks, the storage and the address outlive
// that reset, so they are put back by hand; several tests count on starting at /home.
beforeEach(async () => {
  vi.resetModules();
  page = await startPage();
  loadPage.mockClear();
  errors.mockClear();
  localStorage.clear();
  window.history.replaceState(null, "", "/home");
});

test("days and moments travel as texts and come back as dates, in inputs, lists and fragments", async () => {
  const { client, sent } = exchange({
    data: {
      user: {
        __typename: "User",
        id: "u1",
        born: "1990-12-10",
        createdAt: "2024-03-05T10:00:00.000Z",
        updatedAt: null,
      },
    },
  });
  const { data } = await client.query<{ user: Record<string, unknown> }>({
    query: gql`
      query UserDates($input: UserUpdateInput, $day: Date) {
        user(input: $input, day: $day) {
          id
          ...Dates
          ... on User {
            updatedAt
          }
        }
      }
      fragment Dates on User {
        born: birthdate
        createdAt
      }
    `,
    variables: { input: { birthdate: new Date(2024, 2, 5, 23, 30) }, day: "2024-01-01" },
  });
  // Half past eleven at night on 5 March, local time, stays 5 March. Going by UTC would make it 6
  // March five hours west of Greenwich. A day that is a text already goes out as it is.
  expect(sent[0]!.variables).toEqual({ input: { birthdate: "2024-03-05" }, day: "2024-01-01" });
  // The field birthdate is found behind its alias born, and its day becomes local midnight, with
  // months counted from 0. The moment createdAt keeps its exact time in UTC, and null stays null.
  expect(data?.user).toMatchObject({
    born: new Date(1990, 11, 10),
    createdAt: new Date(Date.UTC(2024, 2, 5, 10)),
    updatedAt: null,
  });
});

test("dates are known by their field, whatever the API calls the type, and other content is left alone", async () => {
  const text = "2024-03-05T10:00:00.000Z";
  // Both ranges carry the same text in the same field, so only __typename can tell that one min is
  // a day and the other is none.
  const criteria = (type: string) => ({ __typename: `CriteriaDefinitionRange${type}`, min: text });
  const { client } = exchange({
    data: {
      imports: [{ __typename: "AnyName", createdAt: text, recap: { createdAt: text } }],
      criteria: [criteria("Date"), criteria("Int")],
    },
  });
  const { data } = await client.query({
    query: gql`
      query Imports {
        imports {
          createdAt
          recap
        }
        criteria {
          min
        }
      }
    `,
  });
  // The createdAt inside recap stays a text, since the query selects nothing within recap. The min
  // of the Date range becomes local midnight of its day, that of the Int range isn't touched.
  expect(data).toMatchObject({
    imports: [{ createdAt: new Date(text), recap: { createdAt: text } }],
    criteria: [{ min: new Date(new Date(text).setHours(0, 0, 0, 0)) }, { min: text }],
  });
});

test("headers tell position, mode, language and client at the moment of sending", async () => {
  const { client, sent } = exchange({ data: { viewer: null } });
  // With the default policy the second call would be answered from the cache, and no second
  // request would show its headers.
  const send = () => client.query({ query: viewerQuery, fetchPolicy: "network-only" });
  await send();
  localStorage.setItem("userPosition:latitude", "48.850");
  page.publishUserMode({ isUserMode: true });
  await send();
  page.publishUserMode(undefined);
  // The first request goes out before any mode is published and counts as admin; the second, in
  // user mode, doesn't.
  expect(sent.map(({ headers }) => headers.get("admin-mode-enabled"))).toEqual(["true", "false"]);
  // A position that isn't stored leaves its header out altogether, which Headers reads as null,
  // instead of sending the text "null".
  expect(sent.map(({ headers }) => headers.get("viewer-latitude"))).toEqual([null, "48.850"]);
});

const maintenance = { message: "closed", extensions: { code: "maintenance/in-progress" } };
const unauthorized = { message: "who?", name: "UnauthorizedError" };
const other = { message: "other" };

// The number written counts the errors that errorLink logs before it leaves the page. In the first
// row maintenance leaves at once, so the other error is never reached: 0. In the fourth the other
// error comes first and is logged: 1. Where the page to go to shows already, nobody is sent
// anywhere and the error is logged instead. Status 503 or 401 changes nothing as long as the body
// holds GraphQL errors.
test.each([
  { path: "/home", sent: [maintenance, other], page: "/maintenance", written: 0, status: 200 },
  { path: "/home", sent: [maintenance], page: "/maintenance", written: 0, status: 503 },
  { path: "/maintenance", sent: [maintenance], page: undefined, written: 1, status: 200 },
  { path: "/home", sent: [other, unauthorized], page: "/auth/login", written: 1, status: 200 },
  { path: "/auth/login", sent: [unauthorized], page: undefined, written: 1, status: 401 },
])("on $path an answer with $sent.length errors leads to $page", async (example) => {
  window.history.replaceState(null, "", example.path);
  const { client } = exchange({ errors: example.sent }, example.status);
  await expect(client.query({ query: viewerQuery })).rejects.toThrow();
  expect(loadPage.mock.calls.flat()).toEqual(example.page ? [example.page] : []);
  expect(errors).toHaveBeenCalledTimes(example.written);
});

// The same empty viewer means two things: for Viewer the session has ended, for RootIndex it is an
// ordinary answer to a visitor.
test.each([
  ["the end of the session", "Viewer", { viewer: null }, ["/auth/login"]],
  ["what a visitor may hear", "RootIndex", { viewer: null }, []],
  ["a person", "Viewer", { viewer: { __typename: "User", id: "u1" } }, []],
])("an answer without error that tells of %s", async (_what, operationName, data, pages) => {
  localStorage.setItem("userPosition:latitude", "48.850");
  const { client } = exchange({ data });
  await client.query({ query: gql(`query ${operationName} { viewer { id } }`) });
  expect(loadPage.mock.calls.flat()).toEqual(pages);
  // The next person's offers must not be those around this one.
  expect(localStorage.getItem("userPosition:latitude")).toBe(pages.length ? null : "48.850");
});

test("however many questions are refused, the page is left once", async () => {
  const { client } = exchange({ errors: [unauthorized] });
  const ask = () => client.query({ query: viewerQuery, fetchPolicy: "network-only" });
  // Both are asked before the first refusal is awaited, the third only afterwards. As loadPage is
  // mocked, the path stays /home, so the path check in errorLink would let each refusal through:
  // leaving once has to be remembered elsewhere.
  for (const refusal of [ask(), ask()]) await expect(refusal).rejects.toThrow();
  await expect(ask()).rejects.toThrow();
  expect(loadPage.mock.calls).toEqual([["/auth/login"]]);
});

test("somebody else's answer, after a sign-in in another tab, starts the page anew", async () => {
  const answer = { data: { viewer: { __typename: "User", id: "u1" } } };
  const { client } = exchange(answer);
  const ask = () => client.query({ query: viewerQuery, fetchPolicy: "network-only" });
  await ask();
  window.history.replaceState(null, "", "/orders?page=2");
  expect(loadPage).not.toHaveBeenCalled();
  // The next request turns this same object into JSON again, so from here on the session is that
  // of u2.
  answer.data.viewer.id = "u2";
  await ask();
  // The page is loaded again where it stands, search included, not at its start.
  expect(loadPage.mock.calls).toEqual([["/orders?page=2"]]);
  // Where people sign in, this is what should happen.
  window.history.replaceState(null, "", "/sso/federated");
  answer.data.viewer.id = "u1";
  await ask();
  // Still the one call from before: going from u2 back to u1 on this path loads nothing.
  expect(loadPage).toHaveBeenCalledTimes(1);
});

/** What the API says when it is asked whose session it is. */
const sessionOf = (viewer: object | null) =>
  vi.stubGlobal(
    "fetch",
    vi.fn(async () => Response.json({ data: { viewer } })),
  );

const rename = gql`
  mutation Rename {
    userTermsAccept {
      __typename
    }
  }
`;

test.each([
  ["nobody", null, ["/auth/login"]],
  ["somebody else", { id: "u3" }, ["/home"]],
])("a change isn't sent when the session is that of %s by now", async (_whose, viewer, pages) => {
  const { client, sent } = exchange({ data: { viewer: { __typename: "User", id: "u1" } } });
  // Makes u1 the person this page knows. The check before the change asks through the global fetch
  // that sessionOf replaces, not through the one handed to the client, so it doesn't show up in
  // sent.
  await client.query({ query: viewerQuery });
  sessionOf(viewer);
  await expect(client.mutate({ mutation: rename })).rejects.toThrow(page.PersonGoneError);
  // Only the Viewer query has travelled; the change was stopped before it reached the network.
  expect(sent).toHaveLength(1);
  expect(loadPage.mock.calls.flat()).toEqual(pages);
});

test("what fails because the session has ended isn't told beside that, all later failures are", async () => {
  const told: unknown[] = [];
  // Commands without show are passed over, so told holds just the contents that would appear.
  const stop = page.listenToToasts(
    (command) => "show" in command && told.push(command.show.content),
  );
  const { client } = exchange({ data: { viewer: { __typename: "User", id: "u1" } } });
  await client.query({ query: viewerQuery });
  sessionOf(null);
  // Stands for a screen that reports its failure straight from the catch, in the same turn in
  // which the session was found to have ended.
  await client.mutate({ mutation: rename }).catch(() => page.toast.error("Not saved"));
  expect(told).toEqual([]);
  // One turn of the timers is enough for the silence to be over, so the same text is told the next
  // time.
  await new Promise((resolve) => setTimeout(resolve));
  page.toast.error("Not saved");
  expect(told).toEqual(["Not saved"]);
  stop();
});

test("a change whose answer is lost is not sent again, and fails once the screens know better", async () => {
  const sent: string[] = [];
  const client = page.createGraphqlClient(async (_url, init) => {
    const { operationName } = JSON.parse(String(init?.body));
    sent.push(operationName);
    if (operationName === "Rename") throw new TypeError("Failed to fetch");
    // The number is that of the request: the first Name answers "Name 1", Rename is the second,
    // and reading anew gives "Name 3".
    return Response.json({
      data: { viewer: { __typename: "User", id: "u1", firstName: `Name ${sent.length}` } },
    });
  });
  const shown: unknown[] = [];
  const query = gql`
    query Name {
      viewer {
        id
        firstName
      }
    }
  `;
  const screen = client.watchQuery<{ viewer: { firstName: string } }>({ query });
  screen.subscribe(({ data }) => shown.push(data?.viewer?.firstName));
  // The query has to be on screen with its answer before the change fails, or there would be
  // nothing shown to read anew.
  await expect.poll(() => shown).toContain("Name 1");
  // The session is still that of u1, so the change gets past the check and fails on its way
  // instead.
  sessionOf({ id: "u1" });
  await expect(client.mutate({ mutation: rename })).rejects.toThrow("Failed to fetch");
  // Rename stands here once, as nothing repeats it. The second Name comes from errorLink, which
  // passes the failure on only after that reading, so "Name 3" is shown by the time mutate
  // rejects.
  expect(sent).toEqual(["Name", "Rename", "Name"]);
  expect(shown.at(-1)).toBe("Name 3");
});
