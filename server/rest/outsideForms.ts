/*
 * Serves a small form page, and the script that fills embedding frames, in place of an outside
 * form service. The form names no action or method, so the browser sends it by GET to the same
 * path, with the text in the answer parameter. The presence of that parameter alone switches the
 * page from the form to the thanks, so the server needs no state between the two.
 */
import { Hono } from "hono";
import { html } from "hono/html";
import type { Backend } from "../backend";
import { pageLanguageOf } from "../request";

/** What the form service's own script does: it gives the waiting frames their address. */
const embedScript = `window.Tally = {
  loadEmbeds() {
    for (const frame of document.querySelectorAll("iframe[data-tally-src]:not([src])"))
      frame.src = frame.dataset.tallySrc;
  },
};
window.Tally.loadEmbeds();`;

/**
 * The page reads the chosen language without a fallback, so a text added to one language is needed
 * in the other as well.
 */
const texts = {
  fr: {
    answer: "Votre réponse",
    send: "Envoyer",
    sent: "Merci, votre réponse a été envoyée.",
    standIn: "En ligne, le formulaire d’un autre site s’affiche ici. Celui-ci ne conserve rien.",
    received: "Il a reçu :",
  },
  en: {
    answer: "Your answer",
    send: "Send",
    sent: "Thank you, your answer was sent.",
    standIn: "A deployment shows a form of another site here. This one keeps nothing.",
    received: "It received:",
  },
};

/**
 * Stands for the forms of outside services, in the person's language: it can be sent, and keeps
 * nothing.
 */
export const outsideForms = (backend: Backend) =>
  new Hono()
    .get("/tally-embed.js", (c) =>
      c.body(embedScript, 200, { "Content-Type": "text/javascript; charset=utf-8" }),
    )
    .get("/forms/*", (c) => {
      // The heading comes from the last part of the path: "/forms/my-first-form" gives "my first
      // form". Decoding runs first, so an encoded hyphen turns into a space too.
      const name = decodeURIComponent(c.req.path.split("/").at(-1) ?? "").replaceAll("-", " ");
      // The answer is split off so that the page does not repeat it among the received values.
      // Sending the form replaces the whole query, so values from the first address are shown
      // beside the form but are gone on the page that thanks.
      const { answer, ...values } = c.req.query();
      const language = pageLanguageOf(backend, c);
      const text = texts[language];
      // For "?team=7&from=home" this is "team=7&from=home". Without other values it is empty, and
      // the page leaves out the sentence that introduces it.
      const received = new URLSearchParams(values).toString();
      // The html helper escapes plain strings, so a name or value with markup in it appears as
      // text; the nested html parts are inserted as markup.
      return c.html(
        html`<!doctype html>
          <html lang="${language}">
            <meta name="viewport" content="width=device-width" />
            <title>${name}</title>
            <style>
              body {
                max-width: 36rem;
                margin: 8vh auto;
                padding: 1.5rem;
                font: 1.05rem/1.6 system-ui;
                color: #1b1d2f;
              }
              h1::first-letter {
                text-transform: uppercase;
              }
              textarea,
              button {
                box-sizing: border-box;
                padding: 0.75rem 1rem;
                border: 1px solid #b9bccb;
                border-radius: 0.5rem;
                font: inherit;
              }
              textarea {
                display: block;
                width: 100%;
                margin: 0.5rem 0 1.5rem;
              }
              button {
                border-color: #1b1d2f;
                background: #1b1d2f;
                color: #fff;
              }
              small {
                color: #5f6377;
              }
            </style>
            <body>
              <h1>${name}</h1>
              ${
                answer === undefined
                  ? html`<form>
                      <label
                        >${text.answer}<textarea name="answer" rows="5" required></textarea>
                      </label>
                      <button>${text.send}</button>
                    </form>`
                  : html`<p role="status">${text.sent}</p>`
              }
              <p>
                <small> ${text.standIn} ${received && `${text.received} ${received}`} </small>
              </p>
            </body>
          </html>`,
      );
    });
