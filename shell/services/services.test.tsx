// @vitest-environment happy-dom
import { cleanup, render, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { testSettings } from "../../tests/testSettings";
import type { Viewer, ViewerCompany } from "../../frame/session/routerContext";

const company = {
  id: "7",
  name: "Acme SAS",
  displayName: "Acme",
  slug: "acme",
  persona: "CSE",
  viewerIsAdmin: true,
  address: { city: "Lyon", province: "Rhône" },
  featureConfig: { identityCustomisation: { colorPrimary: "#212A85" } },
} as unknown as ViewerCompany;
const viewer = {
  id: "12",
  email: "ana@acme.example",
  firstName: "Ana",
  lastName: "",
  createdAt: new Date("2024-03-05T10:00:00.999Z"),
  updatedAt: new Date("2024-03-06T10:00:00Z"),
  firstLoginAt: null,
  companyMembership: { role: "ADMIN" },
  preferences: { properties: { language: null, newsletters: { global: null } } },
  company,
} as unknown as Viewer;

vi.mock("@tanstack/react-router", async (original) => ({
  ...(await original<object>()),
  getRouteApi: () => ({ useRouteContext: () => ({ viewerIntercomHash: "hash" }) }),
}));
vi.mock("../../core/platform/device", () => ({
  getDeviceInformation: async () => ({ model: "Pixel", androidSDKVersion: 34 }),
}));
const { followLink } = vi.hoisted(() => ({ followLink: vi.fn() }));
vi.mock("../../core/links/followLink", () => ({ followLink }));

// Each test loads the services anew, with its own keys.
vi.setConfig({ testTimeout: 30_000 });

const page = window as unknown as Record<string, unknown>;
const names = ["Intercom", "_cio", "hj", "_hjSettings", "satismeter", "newrelic"];
const said: unknown[][] = [];
const consoles = ["log", "info", "warn", "error"] as const;

beforeEach(() => {
  vi.resetModules();
  said.length = 0;
  for (const name of consoles)
    vi.spyOn(console, name).mockImplementation((...values) => void said.push(values));
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
  for (const name of names) delete page[name];
  for (const script of document.querySelectorAll("script[src]")) script.remove();
});

const signIn = async (keys: Record<string, string>, isUserMode = true) => {
  document.getElementById("settings")!.textContent = JSON.stringify({ ...testSettings, ...keys });
  const { UserModeContext } = await import("../../core/graphql/UserModeContext");
  const { TrackingProvider } = await import("./TrackingProvider");
  const inMode = (mode: boolean, person = viewer) => (
    <UserModeContext value={{ isUserMode: mode }}>
      <TrackingProvider viewer={person} company={company}>
        screen
      </TrackingProvider>
    </UserModeContext>
  );
  const { rerender } = render(inMode(isUserMode));
  return (mode: boolean) => rerender(inMode(mode));
};
const scripts = () =>
  [...document.querySelectorAll<HTMLScriptElement>("script[src]")].map(
    ({ src }) => new URL(src).host,
  );

test("without keys nothing is loaded, called or said, and words for the support lead nowhere", async () => {
  await signIn({});
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(scripts()).toEqual([]);
  expect(names.filter((name) => name in page)).toEqual([]);
  expect(said).toEqual([]);
  const { SupportWords } = await import("../../frame/support/SupportWords");
  expect(render(<SupportWords>our support</SupportWords>).container.innerHTML).toBe("our support");
});

test("no service arrives on a page whose address lets its reader in", async () => {
  window.history.replaceState(null, "", "/auth/reset-password?token=secret");
  await signIn({ APP_INTERCOM_ID: "chat", APP_HOTJAR_SITE_ID: "42" });
  expect(scripts()).toEqual([]);
  window.history.replaceState(null, "", "/home");
  await waitFor(() => expect(scripts()).toHaveLength(2));
});

test("each service learns exactly what it may know, and the console nothing", async () => {
  page.newrelic = { setUserId: vi.fn(), setCustomAttribute: vi.fn() };
  page.Intercom = vi.fn();
  page._cio = { identify: vi.fn() };
  page.satismeter = vi.fn();
  page.hj = vi.fn();
  const show = await signIn({
    APP_INTERCOM_ID: "chat",
    APP_HOTJAR_SITE_ID: "42",
    APP_SATISMETER_USER_KEY: "user",
    APP_SATISMETER_ADMIN_KEY: "admin",
  });

  expect(page._cio).toHaveProperty("identify.mock.calls", [
    [
      {
        id: "12",
        email: "ana@acme.example",
        created_at: 1709632800,
        updated_at: 1709719200,
        lang: "fr",
        first_name: "Ana",
        last_name: "",
        company_id: "7",
        company_name: "Acme SAS",
        company_role: "ADMIN",
        company_persona: "CSE",
        company_city: "Lyon",
        company_province: "Rhône",
        unsubscribed: true,
      },
    ],
  ]);

  const { calls } = vi.mocked(page.Intercom as () => void).mock;
  await waitFor(() => expect(calls).toHaveLength(2));
  expect(calls).toEqual([
    [
      "update",
      {
        hide_default_launcher: true,
        user_hash: "hash",
        action_color: "#212A85",
        background_color: "#212A85",
        company: { company_id: "7", name: "Acme" },
        email: "ana@acme.example",
        user_id: "12",
        name: "Ana",
        isCompanyAdmin: true,
        companyRole: "ADMIN",
      },
    ],
    [
      "update",
      expect.objectContaining({ model: "Pixel", iOSVersion: "", androidSDKVersion: "34" }),
    ],
  ]);

  expect(page.newrelic).toHaveProperty("setUserId.mock.calls", [["12"]]);
  expect(page.newrelic).toHaveProperty("setCustomAttribute.mock.calls", [
    ["enduser.id", "12"],
    ["enduser.email", "ana@acme.example"],
    ["enduser.company", "7"],
  ]);

  document.querySelector("script[src*=hotjar]")!.dispatchEvent(new Event("load"));
  await waitFor(() => expect(page.hj).toHaveBeenCalled());
  expect(page.hj).toHaveBeenCalledWith("identify", "12", {
    email: "ana@acme.example",
    firstName: "Ana",
    lastName: "",
    user_type: "admin",
    company_id: "7",
    company_name: "Acme",
  });

  show(false);
  const survey = vi.mocked(page.satismeter as (person: object) => void);
  expect(survey.mock.calls).toEqual([
    [expect.objectContaining({ writeKey: "user", userId: "12" })],
    [expect.objectContaining({ writeKey: "admin", userId: "12" })],
  ]);
  expect(said).toEqual([]);
});

test("messages inside the application are asked for where there is an organization", async () => {
  await signIn({ APP_CUSTOMERIO_SITE_ID: "site", APP_CUSTOMERIO_ORGANIZATION_ID: "organization" });
  const { dataset } = document.getElementById("cio-tracker")!;
  expect([dataset.inAppOrgId, dataset.useInApp]).toEqual(["organization", "true"]);
});

test("who opens a chat that the browser refused writes an e-mail", async () => {
  await signIn({ APP_INTERCOM_ID: "chat", APP_SUPPORT_EMAIL: "help@plenvo.example" });
  const { toggleSupportChat } = await import("../../core/services/toggleSupportChat");
  toggleSupportChat();
  expect(followLink).not.toHaveBeenCalled();
  document.querySelector("script[src*=intercom]")!.dispatchEvent(new Event("error"));
  toggleSupportChat();
  expect(followLink).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ href: "mailto:help@plenvo.example", target: "_blank" }),
  );
});
