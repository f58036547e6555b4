import type { HtmlTagDescriptor, Plugin, ResolvedConfig } from "vite";
import { early, frame, home, homeData, routes } from "./chunks.ts";
import { drawnSignIn } from "./drawnSignIn.ts";
import { screenStyles } from "./screenStyles.ts";
import { signInPage, styles } from "./signInPage.ts";

/**
 * Orders the downloads of the built pages. The loader is drawn before any style sheet is there (the
 * scripts still wait for them); the sign-in, where most first visits begin, is drawn whole.
 */
export const firstScreen = (): Plugin => {
  let config: ResolvedConfig;
  return {
    name: "first-screen",
    apply: "build",
    enforce: "post",
    configResolved(resolved) {
      config = resolved;
    },
    async generateBundle(_, bundle) {
      const page = bundle["index.html"];
      if (page?.type !== "asset") return;
      const source = signInPage(String(page.source), bundle, await drawnSignIn(config));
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
        const chunks = (name: string) =>
          Object.values(bundle).filter((file) => file.type === "chunk" && file.name === name);
        const quiet = (rel: string, ...names: string[]) =>
          names.flatMap(chunks).map(({ fileName }): HtmlTagDescriptor => {
            const attrs = { crossorigin: true, rel, href: `/${fileName}`, fetchpriority: "low" };
            return { tag: "link", attrs, injectTo: "head" };
          });
        return {
          html: page,
          tags: [
            // Runs as soon as it is there, while the rest still arrives.
            ...chunks(early).map(({ fileName }) => ({
              tag: "script",
              attrs: { type: "module", async: true, crossorigin: true, src: `/${fileName}` },
              injectTo: "head" as const,
            })),
            // Only fetched where the address wants them: see core/early/send.ts.
            ...quiet("routes", routes, frame),
            ...quiet("home", homeData, home),
            ...screenStyles(bundle),
            // Every screen needs it.
            ...quiet("modulepreload", "kit"),
          ],
        };
      },
    },
  };
};
