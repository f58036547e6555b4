import type { HtmlTagDescriptor, IndexHtmlTransformContext } from "vite";
import { frame, home } from "./chunks.ts";

/** Links to the styles that come with the signed-in pages' code: it asks for them only when it runs. */
export const screenStyles = (
  bundle: NonNullable<IndexHtmlTransformContext["bundle"]>,
): HtmlTagDescriptor[] =>
  Object.values(bundle).flatMap((file) => {
    const link = (href: string, rel: string): HtmlTagDescriptor => ({
      tag: "link",
      attrs: { crossorigin: true, rel, as: "style", href: `/${href}`, fetchpriority: "low" },
      injectTo: "head",
    });
    if (file.type === "asset")
      return file.names.includes("utilities.css") ? [link(file.fileName, "routes")] : [];
    const styles = [...(file.viteMetadata?.importedCss ?? [])];
    if (file.name === frame) return styles.map((style) => link(style, "routes"));
    return file.name === home ? styles.map((style) => link(style, "home")) : [];
  });
