/*
 * Serves the page that a one-time card link opens. The id in the path is looked up and removed in
 * the same request, then either a greeting or a "gone" page with status 410 is sent. Both come in
 * the language stored with the login, or in one taken from the browser when there is no login.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import type { Backend } from "../backend";
import { standInPage } from "../rest/standInPage";

const texts = {
  fr: {
    title: "Ma SmartCard",
    hello: "Bonjour",
    standIn: "Cette page tient lieu de plateforme du partenaire : il n’y a pas de vraie carte.",
    gone: "Ce lien ne sert plus",
    again: "Il ne s’ouvre qu’une fois. Revenez à vos avantages pour en demander un autre.",
  },
  en: {
    title: "My SmartCard",
    hello: "Hello",
    standIn: "This page stands for the partner’s platform: there is no real card.",
    gone: "This link no longer works",
    again: "It opens once only. Go back to your benefits to ask for another.",
  },
};

/** The stand-in for the card partner's platform, entered by an address that serves once. */
export const cardPage = (backend: Backend) =>
  new Hono().get("/:id", (c) => {
    // Set before the lookup, so that the headers go out with both answers. Only inline styles may
    // load.
    c.header(
      "Content-Security-Policy",
      "default-src 'none'; style-src 'unsafe-inline'; base-uri 'none'; frame-ancestors 'none'",
    );
    c.header("Cache-Control", "no-store");
    // The address contains the login id, which must not travel on to another site.
    c.header("Referrer-Policy", "no-referrer");
    const { db, clock } = backend;
    const login = db.cardLogins.get(c.req.param("id"));
    const language =
      login?.language ?? (c.req.header("accept-language")?.startsWith("en") ? "en" : "fr");
    const { title, hello, standIn, gone, again } = texts[language];
    // Removed before the expiry check, so even a link opened too late is used up. A second opening
    // finds no login and gets the 410.
    if (login) db.cardLogins.remove(login.id);
    const user = db.users.get(login?.userId);
    if (!login || !user || new Date(login.expiresAt) < clock.now())
      return c.html(
        standInPage(
          language,
          gone,
          html`<h1>${gone}</h1>
            <p>${again}</p>`,
        ),
        410,
      );
    return c.html(
      standInPage(
        language,
        title,
        html`<h1>${title}</h1>
          <p>${hello} ${user.firstName}</p>
          <p class="note">${standIn}</p>`,
      ),
    );
  });
