import { chromium, type BrowserContextOptions, type Locator, type Page } from "playwright-core";
import { preview } from "vite";
import { afterAll, beforeAll, expect } from "vitest";

let browser: Awaited<ReturnType<typeof chromium.launch>>;

beforeAll(async () => {
  browser = await chromium.launch({
    executablePath: process.env.CHROMIUM || "/usr/bin/chromium",
    args: [
      "--disable-gpu",
      "--disable-quic",
      "--disable-background-networking",
      "--disable-component-update",
      "--disable-sync",
    ],
  });
});
afterAll(() => browser?.close());

// The production build with a backend of this file's own: journeys reset, close and break it.
const server = await preview({
  logLevel: "warn",
  preview: {
    port: 0,
    host: "127.0.0.1",
    // The phone app's pages have an origin of their own.
    cors: { origin: /\.localhost:\d+$/, credentials: true },
  },
});
afterAll(() => server.close());

export const origin = server.resolvedUrls!.local[0]!.replace(/\/$/, "");

/** Speaks to the backend's control desk: fresh data, failures, delays, its clock. */
export const control = async (command: Record<string, unknown>) => {
  const response = await fetch(`${origin}/dev/control`, {
    method: "POST",
    headers: { "Content-Type": "application/json" },
    body: JSON.stringify(command),
  });
  expect(response.status).toBe(200);
};

/** Only failures take so long: a busy machine may well need some seconds for a page. */
const patience = 30_000;

/** Opens a page of a new visitor. The journey fails on any uncaught error, policy violation or missing text. */
export const visit = async (
  path: string,
  journey: (page: Page) => Promise<void>,
  options: BrowserContextOptions = {},
) => {
  const context = await browser.newContext({
    locale: "en-GB",
    viewport: { width: 1280, height: 800 },
    // Nothing moves, so that a busy machine has less to draw and a press finds its place.
    reducedMotion: "reduce",
    ...options,
  });
  const page = await context.newPage();
  page.setDefaultTimeout(patience);
  const errors: string[] = [];
  page.on("pageerror", (error) => errors.push(error.message));
  page.on("console", (message) => {
    if (/content security policy|^missing text/i.test(message.text())) errors.push(message.text());
  });
  try {
    await page.goto(new URL(path, origin).href);
    await journey(page);
    expect(errors).toEqual([]);
  } finally {
    await context.close();
  }
};

/** Waits for a part of the application that comes once nothing else is to be done, and until it runs. */
export const partRuns = async (page: Page, part: string) => {
  await page.waitForFunction(
    (name) =>
      performance.getEntriesByType("resource").some((resource) => resource.name.includes(name)),
    `/${part}-`,
  );
  await page.evaluate(() => new Promise<void>((resolve) => requestIdleCallback(() => resolve())));
};

/** Nobody presses within the very frame that scrolls, of which the page doesn't know yet. */
export const scrollTo = async (target: Locator) => {
  await target.scrollIntoViewIfNeeded();
  await target.evaluate(() => new Promise(requestAnimationFrame));
};
