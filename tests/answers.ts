import type { Page, Request } from "playwright-core";

/** Whether a request is for that GraphQL operation, or goes to that path. */
const isFor = (request: Request, operation: string) =>
  new URL(request.url()).pathname.endsWith(operation) ||
  Boolean(request.postData()?.startsWith(`{"operationName":"${operation}"`));

/**
 * The server does what is asked for, but its next answer to that operation or path gets lost. Of
 * several kinds of requests, `text` tells which.
 */
export const loseAnswer = async (page: Page, operation: string, text = "") => {
  let isLost = false;
  await page.route("**/api/**", async (route) => {
    const request = route.request();
    if (isLost || !isFor(request, operation) || !(request.postData() ?? "").includes(text))
      return route.fallback();
    isLost = true;
    await route.fetch();
    return route.abort("connectionreset");
  });
};

/** From now on the server is one that doesn't know the changes' keys: what is sent again is done again. */
export const ignoreKeys = (page: Page) =>
  page.route("**/api/graphql", (route) => {
    const question = { ...route.request().postDataJSON(), extensions: undefined };
    return route.fallback({ postData: JSON.stringify(question) });
  });

/**
 * The server does its work, but the answers to that operation or path wait until they are let go.
 * What must happen in between then has all the time it needs.
 */
export const holdAnswer = async (page: Page, operation: string) => {
  let letGo = () => {};
  const isFree = new Promise<void>((resolve) => (letGo = resolve));
  let arrived = () => {};
  const done = new Promise<void>((resolve) => (arrived = resolve));
  await page.route("**/api/**", async (route) => {
    if (!isFor(route.request(), operation)) return route.fallback();
    const response = await route.fetch();
    arrived();
    await isFree;
    return route.fulfill({ response });
  });
  return { letGo, done };
};

/** The server hears of that operation only once it is let go. */
export const holdRequest = async (page: Page, operation: string) => {
  let letGo = () => {};
  const isFree = new Promise<void>((resolve) => (letGo = resolve));
  await page.route("**/api/**", async (route) => {
    if (isFor(route.request(), operation)) await isFree;
    return route.fallback();
  });
  return letGo;
};

/** Puts other data into the server's answers to that operation: what it may say, but doesn't here. */
export const changeAnswer = (
  page: Page,
  operation: string,
  // oxlint-disable-next-line typescript/no-explicit-any -- data are changed as deep as a journey needs
  change: (data: any) => void,
) =>
  page.route("**/api/**", async (route) => {
    if (!isFor(route.request(), operation)) return route.fallback();
    const response = await route.fetch();
    const json = await response.json();
    change(json.data);
    return route.fulfill({ response, json });
  });
