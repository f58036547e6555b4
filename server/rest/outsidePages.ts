import { Hono } from "hono";
import { html } from "hono/html";

/** Stands for every page of another site that a local run links to, so that no link is dead. */
export const outsidePages = new Hono().get("/*", (c) => {
  const page = decodeURIComponent(c.req.path.replace("/dev/outside/", "")).replaceAll(/[-/]/g, " ");
  return c.html(
    html`<!doctype html>
      <html lang="en">
        <meta name="viewport" content="width=device-width" />
        <title>${page}</title>
        <body
          style="font: 1.1rem/1.6 system-ui; max-width: 32rem; margin: 20vh auto; padding: 1rem"
        >
          <h1>An outside page: ${page}</h1>
          <p>
            A deployment leads to another site here. A local run has nothing to show in its place.
          </p>
        </body>
      </html>`,
  );
});
