import type { HtmlTagDescriptor, Plugin } from "vite";
import { signIn } from "./chunks";

const styles = /\s*<link rel="stylesheet"[^>]*>/g;

const early = (fileName: string, attrs: Record<string, string>): HtmlTagDescriptor => ({
  tag: "link",
  attrs: { ...attrs, href: `/${fileName}`, crossorigin: true, fetchpriority: "low" },
  injectTo: "head",
});

/**
 * Orders the downloads of the built page. The loader is drawn before any style sheet is there (the
 * scripts still wait for them), and the sign-in comes along quietly: most first visits begin there.
 */
export const firstScreen = (): Plugin => ({
  name: "first-screen",
  apply: "build",
  transformIndexHtml: {
    order: "post",
    handler: (html, { bundle = {} }) => {
      // Pages without the loader, as the gallery, keep their style sheets where they are.
      if (!html.includes("<noscript>")) return html;
      const links = html.match(styles)?.join("") ?? "";
      const page = html
        .replaceAll(styles, "")
        .replace("<noscript>", () => `${links.trim()}\n    <noscript>`);
      const chunks = Object.values(bundle).filter(
        (file) =>
          file.type === "chunk" &&
          (["forms", "kit", "sign-in"].includes(file.name) ||
            signIn.includes(file.facadeModuleId ?? "")),
      );
      const sheets = chunks.flatMap((chunk) => [...(chunk.viteMetadata?.importedCss ?? [])]);
      return {
        html: page,
        tags: [
          ...chunks.map(({ fileName }) => early(fileName, { rel: "modulepreload" })),
          ...sheets.map((fileName) => early(fileName, { rel: "preload", as: "style" })),
        ],
      };
    },
  },
});
