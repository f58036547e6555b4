import type { createApp } from "./app";

type App = ReturnType<typeof createApp>;

interface Answer {
  data?: Record<string, unknown> | null;
  errors?: { name?: string; message: string; extensions: Record<string, unknown> }[];
}

const json = { "Content-Type": "application/json" };

/** Posts JSON to a path of the backend. */
export const post = (app: App, path: string, body: unknown, headers: Record<string, string> = {}) =>
  app.request(path, {
    method: "POST",
    headers: { ...json, ...headers },
    body: JSON.stringify(body),
  });

/** Signs a demo account in and gives a way to ask as that person; null asks as a visitor. */
export const visit = async (app: App, account: string | null) => {
  const headers: Record<string, string> = {};
  if (account) {
    const credentials = { email: `${account}@demo.example`, password: "Demo-2026!" };
    const answer = await post(app, "/api/v1/authentication/login", credentials);
    headers.Cookie = answer.headers.get("set-cookie")?.split(";")[0] ?? "";
  }
  const ask = async (query: string, variables?: object): Promise<Answer> =>
    (await post(app, "/api/graphql", { query, variables }, headers)).json();
  return { ask, headers };
};
