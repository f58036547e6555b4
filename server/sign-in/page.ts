/*
 * Wraps a title and a body in a complete HTML document with inline styles, so these pages need no
 * other assets. The title serves both as the document's title and as its heading.
 */
import { html } from "hono/html";

/**
 * This goes through the html helper as a plain string and is escaped there. Quotes, ampersands and
 * angle brackets would turn into entities, which browsers don't decode inside a style element, so
 * the rules must do without them, even without child selectors.
 */
const style = `
  body { margin: 0; background: #f8f9fb; color: #1b1d2f; font: 1rem/1.5 system-ui, sans-serif; }
  main { max-width: 40rem; margin: 0 auto; padding: 3rem 1rem; }
  main.narrow { max-width: 24rem; }
  h1 { margin: 0 0 1.5rem; font-size: 1.5rem; }
  h2 { margin: 0 0 .25rem; font-size: 1.125rem; }
  small, .hint { color: #666b84; }
  article, form { margin: 0 0 1rem; padding: 1.5rem; border-radius: 1rem; background: #fff; box-shadow: 0 2px 12px rgb(27 29 47 / .08); }
  label { display: block; margin-bottom: 1rem; font-weight: 600; }
  input { box-sizing: border-box; width: 100%; margin-top: .25rem; padding: .75rem; border: 1px solid #8b90a8; border-radius: .5rem; font: inherit; }
  button, a.button { display: inline-block; padding: .75rem 1.25rem; border: 0; border-radius: .5rem; background: #1e2559; color: #fff; font: inherit; font-weight: 600; text-decoration: none; cursor: pointer; }
  .text { white-space: pre-line; }
  .code { font-size: 2rem; font-weight: 700; letter-spacing: .25em; }
  .error { color: #c4271c; }
`;

/**
 * Taken from the helper's result, so a body must be built with html. A plain string doesn't fit
 * the type.
 */
type Html = ReturnType<typeof html>;

/** The plain pages that stand for what lies outside the application: mail and identity providers. */
export const page = (title: string, body: Html, className = "") =>
  html`<!doctype html>
    <html lang="fr">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        <style>
          ${style}
        </style>
      </head>
      <body>
        <main class="${className}">
          <h1>${title}</h1>
          ${body}
        </main>
      </body>
    </html>`;
