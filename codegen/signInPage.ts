import type { Rolldown } from "vite";
import type { Drawing } from "./drawnSignIn.ts";

export const styles = /\s*<link rel="stylesheet"[^>]*>/g;
const earlyScript = /\s*<script type="module" async[^>]*><\/script>/g;
const scripts = /\s*<script type="module" fetchpriority[^>]*><\/script>/g;
const preloads = /\s*<link[^>]* rel="modulepreload"[^>]*>/g;

/** The page's assets that the markup names must be those of this build. */
const checkFiles = (markup: string, bundle: Rolldown.OutputBundle) => {
  for (const [, file = ""] of markup.matchAll(/"\/(assets\/[^"#]+)/g))
    if (!bundle[file]) throw new Error(`The sign-in is drawn with a missing file: ${file}`);
};

/**
 * The sign-in has a page of its own, which shows the whole screen before the application starts:
 * core/early/drawnScreen.ts takes both out of their templates, one after the other.
 */
export const signInPage = (html: string, bundle: Rolldown.OutputBundle, drawings: Drawing[]) => {
  let rest = html;
  const take = (pattern: RegExp) => {
    const found = rest.match(pattern)?.join("");
    if (!found) throw new Error(`The page has nothing like ${pattern}`);
    rest = rest.replaceAll(pattern, "");
    return found;
  };
  const head = [take(styles), take(earlyScript).replace(" async", ' blocking="render"')];
  const application = [take(scripts), take(preloads)];
  for (const { type, name, fileName } of Object.values(bundle))
    if (type === "chunk" && ["forms", "sign-in"].includes(name))
      application.push(
        `\n    <link rel="modulepreload" crossorigin fetchpriority="low" href="/${fileName}">`,
      );

  const templates = drawings.map(({ language, markup }) => {
    checkFiles(markup, bundle);
    return `<template lang="${language}">${markup}</template>\n    `;
  });
  return rest
    .replace("</head>", () => `${head.join("")}\n  </head>`)
    .replace(
      "<noscript>",
      () =>
        `${templates.join("")}<template id="application">${application.join("")}\n    </template>\n    <noscript>`,
    );
};
