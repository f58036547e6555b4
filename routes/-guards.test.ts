// @vitest-environment happy-dom
import { createMemoryHistory, createRouter } from "@tanstack/react-router";
import { expect, test } from "vitest";
import { parseSearch, stringifySearch } from "../shell/start/searchParser";
import { routeTree } from "../routeTree.gen";

/**
 * What a case may change about the company. Left out, blockUpdateCompany is off while the other
 * two are on, so {} stands for a company with everything open.
 */
interface Switches {
  blockUpdateCompany?: boolean;
  subventions?: boolean;
  userIntegration?: boolean;
}

/** Where an administrator of such a company ends up, and whether a screen is there. */
const open = async (address: string, switches: Switches = {}) => {
  const { blockUpdateCompany = false, subventions = true, userIntegration = true } = switches;
  // The flags sit where the guards read them: two plain booleans under features, but
  // userIntegration as an object with isEnabled under featureConfig.
  const company = {
    id: "company",
    features: { blockUpdateCompany, communication: true, subventions },
    featureConfig: { id: "config", userIntegration: { id: "sync", isEnabled: userIntegration } },
    activeSurvey: null,
  };
  // The viewer's one permission; the admin addresses below are all opened with it.
  const roles = [{ permissions: ["backOffice_read_company"] }];
  const viewer = { id: "viewer", company, companyMembership: { roles } };
  // The context and the client's answer share the same viewer and company, so guards and loaders
  // cannot disagree about them. The client gives this one answer to every query, with import null.
  const context = {
    viewer,
    company,
    graphqlClient: { query: async () => ({ data: { viewer, import: null } }) },
  };
  // The real route tree and search parsing run on a history kept in memory. The context is cast
  // because it fills in only part of the real one.
  const router = createRouter({
    routeTree,
    context: context as never,
    history: createMemoryHistory({ initialEntries: [address] }),
    parseSearch,
    stringifySearch,
  });
  // Redirects are followed before this resolves, so the state must be read after it.
  await router.load();
  const { location, matches } = router.state;
  // Matches run from the root down, so the outermost one without success gives the outcome.
  const failed = matches.find(({ status }) => status !== "success");
  // A closing slash is cut, which turns "/" into "". The expected end is cut the same way below,
  // or the "/survey" case could not match.
  return { end: location.pathname.replace(/\/$/, ""), outcome: failed?.status ?? "success" };
};

const imports = "/admin/users/imports";
const company = "/admin/company";

// A row holds the address, the switches, the expected end and the outcome, "success" if left out.
// A redirect counts as a success at another address: imports with blockUpdateCompany ends on
// /admin/users/dashboard. A failure keeps its address: tab=other stays on /admin/gathering/a/b
// with "error".
test.each<[string, Switches, string, string?]>([
  ["/admin/integrations/create/LUCCA", {}, "/admin/integrations/create/LUCCA"],
  ["/admin/integrations/create/lucca", {}, "/admin/integrations/create/lucca", "notFound"],
  ["/admin/gathering/a/b?tab=participants", {}, "/admin/gathering/a/b"],
  ["/admin/gathering/a/b?tab=other", {}, "/admin/gathering/a/b", "error"],
  [`${imports}?selected=`, {}, imports],
  [imports, { blockUpdateCompany: true }, "/admin/users/dashboard"],
  [`${imports}/add`, {}, `${imports}/add`],
  [`${imports}/add`, { blockUpdateCompany: true }, "/admin/users/dashboard"],
  [`${imports}/unknown`, {}, "/admin/dashboard/import"],
  ["/admin/subventions/list", {}, "/admin/subventions/list"],
  ["/admin/subventions/list", { subventions: false }, "/admin/dashboard"],
  [`${company}/other/place`, {}, company],
  [`${company}/customization`, {}, `${company}/customization`],
  [`${company}/customization`, { blockUpdateCompany: true }, company],
  [`${company}/faq`, { blockUpdateCompany: true }, company],
  [`${company}/integrations`, {}, `${company}/integrations`],
  [`${company}/integrations`, { userIntegration: false }, company],
  [`${company}/subventions-invoices`, { subventions: false }, company],
  [`${company}/contacts/other`, {}, `${company}/contacts/other`],
  ["/survey", {}, "/"],
  ["/suggestion", {}, "/suggestion"],
  ["/suggestion/other", {}, "/home"],
  ["/admin/suggestion/other", {}, "/home"],
  [`${imports}/add/other`, {}, "/admin/users/dashboard"],
  ["/advantages?drawerName=detail&subventionId=12", {}, "/advantages"],
  ["/advantages/reimbursements?drawerName=detail", {}, "/advantages/reimbursements", "error"],
])("%s with %o leads to %s", async (address, switches, end, outcome = "success") =>
  expect(await open(address, switches)).toEqual({ end: end.replace(/\/$/, ""), outcome }),
);
