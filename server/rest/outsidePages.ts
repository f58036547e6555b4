/*
 * Answers every path below its mount with a short page, in the person's language, that names the
 * outside page a link would lead to. The name is made from the path alone and looked up nowhere,
 * so a new link needs no entry here.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import type { Backend } from "../backend";
import { pageLanguageOf } from "../request";

const texts = {
  fr: {
    title: "Une page d’un autre site :",
    standIn:
      "En ligne, ce lien mène à un autre site. En local, il n’y a rien à montrer à sa place.",
  },
  en: {
    title: "An outside page:",
    standIn:
      "A deployment leads to another site here. A local run has nothing to show in its place.",
  },
};

/** Stands for every page of another site that a local run links to, so that no link is dead. */
export const outsidePages = (backend: Backend) =>
  new Hono().get("/*", (c) => {
    // "/dev/outside/show-tickets" becomes "show tickets". The prefix has to match where these
    // routes are mounted, or its words would show up in the title.
    const page = decodeURIComponent(c.req.path.replace("/dev/outside/", "")).replaceAll(
      /[-/]/g,
      " ",
    );
    const language = pageLanguageOf(backend, c);
    const text = texts[language];
    return c.html(
      html`<!doctype html>
        <html lang="${language}">
          <meta name="viewport" content="width=device-width" />
          <title>${page}</title>
          <body
            style="font: 1.1rem/1.6 system-ui; max-width: 32rem; margin: 20vh auto; padding: 1rem"
          >
            <h1>${text.title} ${page}</h1>
            <p>${text.standIn}</p>
          </body>
        </html>`,
    );
  });
