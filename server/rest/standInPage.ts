/*
 * Wraps a title and content from the caller in a complete HTML document with a shared look. The
 * stylesheet is written into the page itself, so the page makes no further request for it and also
 * displays under a policy that allows only inline styles. Content given as a plain string is
 * escaped; markup has to come as the result of the html helper.
 */
import { html, raw } from "hono/html";

/**
 * Inserted with raw, because escaping would change the quotes around the font's name, and browsers
 * do not decode entities inside a style element. Raw text is not escaped at all, so this has to
 * stay a constant without values from a request. The card's padding follows the window between two
 * bounds: at 16 pixels per rem, a window 500 pixels wide gives 30, within 24 and 40.
 */
const style = `
:root { color-scheme: light; font: 1rem/1.5 "Figtree Variable", system-ui, sans-serif; color: #22223a; background: #f5f5fa; }
* { box-sizing: border-box; }
body { min-height: 100dvh; margin: 0; display: grid; place-items: center; padding: 1.5rem 1rem; }
main { width: min(100%, 27rem); padding: clamp(1.5rem, 6vw, 2.5rem); background: #fff; border-radius: 1.5rem; box-shadow: 0 .5rem 2.5rem #22223a14; }
header { display: flex; align-items: baseline; justify-content: space-between; gap: 1rem; }
h1 { margin: 0; font-size: 1.5rem; line-height: 1.25; }
p { color: #5c5c72; }
.note { margin: 1rem 0 1.5rem; padding: .75rem 1rem; background: #eeecfb; color: #36309a; border-radius: .75rem; }
ul { margin: 0; padding: 0; list-style: none; }
li { display: flex; gap: .75rem; padding: .35rem 0; }
li span:first-child { color: #5c5c72; white-space: nowrap; }
.due { display: flex; align-items: baseline; justify-content: space-between; margin: 1rem 0 1.5rem; padding-top: 1rem; border-top: 1px solid #e4e4ee; }
.due strong { color: #22223a; font-size: 1.75rem; }
button, .button { display: block; width: 100%; min-height: 3rem; padding: .7rem 1rem; font: inherit; font-weight: 600; text-align: center; text-decoration: none; border: 1px solid #5146d9; border-radius: .75rem; background: #5146d9; color: #fff; cursor: pointer; }
button:hover, .button:hover { background: #4038b4; }
button.quiet { margin-top: .75rem; background: #fff; border-color: #c9c9d8; color: #22223a; }
button.quiet:hover { background: #f5f5fa; }
a { color: #4038b4; }
nav { margin-top: 1rem; text-align: center; }
nav a, header a { display: inline-block; padding: .25rem; }
:focus-visible { outline: 3px solid #22223a; outline-offset: 2px; }
`;

/** A page of another site that the backend stands in for. It works without scripts. */
export const standInPage = (language: "en" | "fr", title: string, content: unknown) =>
  html`<!doctype html>
    <html lang="${language}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <meta name="robots" content="noindex" />
        <title>${title} · Plenvo</title>
        <style>
        ${raw(style)}
      </style>
      </head>
      <body>
        <main>${content}</main>
      </body>
    </html>`;
