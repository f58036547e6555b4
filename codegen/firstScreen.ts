import type { HtmlTagDescriptor, Plugin } from "vite";
import { early, frame, home, homeData, routes } from "./chunks.ts";
import { screenStyles } from "./screenStyles.ts";

const styles = /\s*<link rel="stylesheet"[^>]*>/g;

/** What the loader shows of the sign-in. It is only drawn on the page of that address. */
const edge = /\s*<template>([\s\S]*?)<\/template>/;

const quiet = (fileName: string, attrs: Record<string, string | boolean>): HtmlTagDescriptor => ({
  tag: "link",
  attrs: { crossorigin: true, ...attrs, href: `/${fileName}`, fetchpriority: "low" },
  injectTo: "head",
});

/**
 * Orders the downloads of the built page. The loader is drawn before any style sheet is there (the
 * scripts still wait for them), and the sign-in comes along quietly: most first visits begin there.
 */
export const firstScreen = (): Plugin => ({
  name: "first-screen",
  apply: "build",
  enforce: "post",
  generateBundle(_, bundle) {
    const page = bundle["index.html"];
    if (page?.type !== "asset") return;
    const html = String(page.source);
    const bare = html.replace(edge, "");
    if (bare === html) throw new Error("The page has no edge for the sign-in");
    page.source = bare;
    const source = html.replace(edge, (_template, content: string) => content);
    this.emitFile({ type: "asset", fileName: "auth/login.html", source });
  },
  transformIndexHtml: {
    order: "post",
    handler: (html, { bundle = {} }) => {
      // Pages without the loader, as the gallery, keep their style sheets where they are.
      if (!html.includes("<noscript>")) return html;
      const links = html.match(styles)?.join("") ?? "";
      const page = html
        .replaceAll(styles, "")
        .replaceAll(/(<script type="module") (crossorigin src)/g, '$1 fetchpriority="low" $2')
        .replace("<noscript>", () => `${links.trim()}\n    <noscript>`);
      const files = Object.values(bundle).filter((file) => file.type === "chunk");
      const chunks = files.filter(({ name }) => ["forms", "kit", "sign-in"].includes(name));
      return {
        html: page,
        tags: [
          // Runs as soon as it is there, while the rest still arrives.
          ...files
            .filter(({ name }) => name === early)
            .map(({ fileName }) => ({
              tag: "script",
              attrs: { type: "module", async: true, crossorigin: true, src: `/${fileName}` },
              injectTo: "head" as const,
            })),
          // Only fetched where the address wants them: see core/early/send.ts.
          ...[routes, frame, homeData, home].flatMap((chunk) =>
            files
              .filter(({ name }) => name === chunk)
              .map(({ fileName }) =>
                quiet(fileName, { rel: chunk === routes || chunk === frame ? "routes" : "home" }),
              ),
          ),
          ...screenStyles(bundle),
          ...chunks.map(({ fileName }) => quiet(fileName, { rel: "modulepreload" })),
        ],
      };
    },
  },
});
