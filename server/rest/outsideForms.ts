import { Hono } from "hono";
import { html } from "hono/html";

/** What the form service's own script does: it gives the waiting frames their address. */
const embedScript = `window.Tally = {
  loadEmbeds() {
    for (const frame of document.querySelectorAll("iframe[data-tally-src]:not([src])"))
      frame.src = frame.dataset.tallySrc;
  },
};
window.Tally.loadEmbeds();`;

/** Stands for the forms of outside services: it can be sent, and keeps nothing. */
export const outsideForms = new Hono()
  .get("/tally-embed.js", (c) =>
    c.body(embedScript, 200, { "Content-Type": "text/javascript; charset=utf-8" }),
  )
  .get("/forms/*", (c) => {
    const name = decodeURIComponent(c.req.path.split("/").at(-1) ?? "").replaceAll("-", " ");
    const { answer, ...values } = c.req.query();
    const received = new URLSearchParams(values).toString();
    return c.html(
      html`<!doctype html>
        <html lang="en">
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
                    <label>Your answer<textarea name="answer" rows="5" required></textarea></label>
                    <button>Send</button>
                  </form>`
                : html`<p role="status">Thank you, your answer was sent.</p>`
            }
            <p>
              <small>
                A deployment shows a form of another site here. This one keeps nothing.
                ${received && `It received: ${received}`}
              </small>
            </p>
          </body>
        </html>`,
    );
  });
