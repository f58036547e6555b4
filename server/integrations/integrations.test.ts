/*
 * Tests the integrations through GraphQL, from the mutations down to what a later query shows.
 * connect makes an app with a fresh Lucca connector and returns the helpers that the first two
 * tests share. The last two use the Salesforce connector that the demo data already holds. Every
 * test makes its own app, so none depends on what another has changed.
 */
import { expect, test } from "vitest";
import { createApp } from "../app";
import { post, visit } from "../testing";

const companyId = "company-lumen";
const apiKey = "1b4e28ba-2fa1-11d2-883f-0016d3cca427";
const add = `mutation ($companyId: ID!, $input: UserIntegrationLuccaCredentialsAddInput!) {
  userIntegrationConnectorLuccaAdd(companyId: $companyId, input: $input) { connector { id } } }`;
const start = `mutation ($companyId: ID!, $connectorId: ID!) {
  userIntegrationSynchronisationCreate(companyId: $companyId, connectorId: $connectorId) {
    synchronisation { id } } }`;
/**
 * Reads a connector with its synchronisations, newest first. The take of 1000 is meant to fit all
 * handled profiles on one page, since the tests filter the edges themselves. The alias found asks
 * for the same list again, with a search and actions as its filter.
 */
const read = `query ($companyId: ID!, $connectorId: ID!) { company(companyId: $companyId) {
  featureConfig { userIntegration {
    providersConfig { providerName canAddConnector }
    connector(connectorId: $connectorId) { synchronisationsPagination { edges { node {
      status failureCode
      profileUsersPagination(take: 1000) { totalCount edges { action node { user { id } } } }
      found: profileUsersPagination(filter: { user: { search: "accueil" }, actions: [SKIPPED, FAILED] }) {
        edges { node { providerEmail user { id } } } }
    } } } } } } } }`;

type Answer = Awaited<ReturnType<Awaited<ReturnType<typeof visit>>["ask"]>>;
/**
 * The code of the first error, or undefined when the request succeeded, so an unexpected success
 * fails the comparison too.
 */
const codeOf = ({ errors }: Answer) => errors?.[0]?.extensions.code;

interface Read {
  company: {
    featureConfig: {
      userIntegration: {
        providersConfig: { providerName: string; canAddConnector: boolean }[];
        connector: {
          synchronisationsPagination: {
            edges: {
              node: {
                status: string;
                failureCode: string | null;
                profileUsersPagination: {
                  totalCount: number;
                  edges: { action: string; node: { user: { id: string } | null } }[];
                };
                found: { edges: unknown[] };
              };
            }[];
          };
        } | null;
      };
    };
  };
}

const connect = async () => {
  const app = createApp();
  const { ask } = await visit(app, "admin");
  const answer = await ask(add, { companyId, input: { domain: "demo.software.net", apiKey } });
  const added = answer.data?.userIntegrationConnectorLuccaAdd as { connector: { id: string } };
  const place = { companyId, connectorId: added.connector.id };
  // Reads the state anew at each call, so a test can compare before and after. It expects no
  // errors first, or a refused query would show up as a confusing failure on missing data.
  const look = async () => {
    const { data, errors } = await ask(read, place);
    expect(errors).toBeUndefined();
    return (data as unknown as Read).company.featureConfig.userIntegration;
  };
  return { app, ask, place, look };
};

test("people come, change and leave with the synchronisations, and are users like all others", async () => {
  const { ask, place, look } = await connect();
  // Asks for a single user, because the total is counted apart from the page.
  const people = async () => {
    const { data } = await ask("{ usersPagination(take: 1) { totalCount } }");
    const page = data?.usersPagination as { totalCount: number };
    return page.totalCount;
  };
  const before = await people();
  // This app is made without instant: false, and the synchronisation is expected to be completed
  // by the next query. The waiting and running times have no part in this test.
  await ask(start, place);
  const first = (await look()).connector?.synchronisationsPagination.edges[0]?.node;
  // Both the skipped and the failed profile pass the action filter, but the failed one has no
  // address and no user, so the search for "accueil" leaves one edge.
  expect(first).toMatchObject({
    status: "COMPLETED",
    found: { edges: [{ node: { providerEmail: "accueil@lumen.example", user: null } }] },
  });
  const arrivals = first?.profileUsersPagination.edges.filter(({ action }) => action === "CREATED");
  expect(arrivals).toHaveLength(3);
  // The first run links everybody already here without adding them, and has nobody to let go, so
  // the total grows by the three hires alone.
  expect(await people()).toBe(before + 3);

  await ask(start, place);
  const second = (await look()).connector?.synchronisationsPagination.edges[0]?.node;
  const actions = second?.profileUsersPagination.edges.map(({ action }) => action);
  // By now everybody has a profile, so nothing is associated, skipped or failed. One of the three
  // who came in the first run leaves. The sets compare the kinds of action, not how often each
  // occurs.
  expect(new Set(actions)).toEqual(new Set(["CREATED", "UPDATED", "DELETED"]));
});

test("refused credentials make no connector, and one software is connected once", async () => {
  const { ask, place, look } = await connect();
  const input = { domain: "demo.software.net", apiKey: "00000000-0000-0000-0000-000000000000" };
  // The key is a good one here, so the error can come from nothing but the connector that connect
  // made.
  expect(codeOf(await ask(add, { companyId, input: { ...input, apiKey } }))).toBe(
    "user-integration/connector-already-exists",
  );
  const remove = `mutation ($companyId: ID!, $connectorId: ID!) {
    userIntegrationConnectorDelete(companyId: $companyId, connectorId: $connectorId) { connector { id } } }`;
  // The first connector has to go, or the next attempt would stop at the duplicate check and never
  // reach the credentials.
  expect((await ask(remove, place)).errors).toBeUndefined();
  expect(codeOf(await ask(add, { companyId, input }))).toBe(
    "user-integration/connector-bad-credentials",
  );
  // Lucca can be added again, which shows that the refused attempt left nothing behind. Salesforce
  // can't, because the demo company is connected to it from the start.
  expect(await look()).toEqual({
    connector: null,
    providersConfig: [
      { providerName: "LUCCA", canAddConnector: true },
      { providerName: "SALESFORCE_QMX", canAddConnector: false },
    ],
  });
});

test("a synchronisation runs alone, and one that is broken off changes nobody", async () => {
  // With instant: false the first synchronisation is still open when the second is asked for,
  // which is what makes the second fail.
  const app = createApp({ instant: false });
  const { ask } = await visit(app, "admin");
  const place = { companyId, connectorId: "connector-lumen-sales" };
  expect((await ask(start, place)).errors).toBeUndefined();
  expect(codeOf(await ask(start, place))).toBe("user-integration/job-already-running-on-connector");
  const reason = "user-integration/provider-disabled";
  // The decision names the connector, not the synchronisation: breakOff looks for the open one
  // itself.
  const decide = { id: place.connectorId, accept: false, reason };
  expect((await post(app, "/dev/control", { decide })).ok).toBe(true);
  const { data } = await ask(read, place);
  const { connector } = (data as unknown as Read).company.featureConfig.userIntegration;
  // The reason sent with the decision comes back as the failure code. The total is 0 because
  // people are handled at the very end of a run, which this one never reached.
  expect(connector?.synchronisationsPagination.edges[0]?.node).toMatchObject({
    status: "FAILED",
    failureCode: reason,
    profileUsersPagination: { totalCount: 0 },
  });
});

// The two accounts fail for different reasons: one is in the company without the role, the other
// is outside it and is told that the company doesn't exist.
test.each([
  ["employee", "company/role-admin-required"],
  ["other-company", "company/not-found"],
])("%s reads and changes no connector", async (account, code) => {
  const { ask } = await visit(createApp(), account);
  const place = { companyId, connectorId: "connector-lumen-sales" };
  expect(codeOf(await ask(read, place))).toBe(code);
  // Checks that the change is refused, whatever the code.
  expect((await ask(start, place)).errors).toHaveLength(1);
});
