import type { Plugin } from "vite";

const styles = /\s*<link rel="stylesheet"[^>]*>/g;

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
      const links = html.match(styles)?.join("") ?? "";
      const page = html
        .replaceAll(styles, "")
        .replace("<noscript>", () => `${links.trim()}\n    <noscript>`);
      const signIn = Object.values(bundle).filter(
        (file) => file.type === "chunk" && ["forms", "sign-in"].includes(file.name),
      );
      return {
        html: page,
        tags: signIn.map(({ fileName }) => ({
          tag: "link",
          attrs: {
            rel: "modulepreload",
            href: `/${fileName}`,
            crossorigin: true,
            fetchpriority: "low",
          },
          injectTo: "head",
        })),
      };
    },
  },
});
