/*
 * Extends tiptap's image node with a width and a height and draws it in the editor through a React
 * view.
 */
import { Image } from "@tiptap/extension-image";
import { ReactNodeViewRenderer } from "@tiptap/react";
import { WysiwygImageNodeView } from "./WysiwygImageNodeView";

const pixels = (name: "width" | "height") => ({
  default: 200,
  // A missing, unreadable or zero number becomes 200; "120px" is read as 120.
  parseHTML: (element: HTMLElement) => Number.parseInt(element.getAttribute(name) ?? "", 10) || 200,
});

/** A picture that is resized in its proportions. */
export const WysiwygImage = Image.extend({
  addAttributes: () => ({
    src: { default: null },
    alt: { default: null },
    title: { default: null },
    width: pixels("width"),
    height: pixels("height"),
  }),
  addNodeView: () => ReactNodeViewRenderer(WysiwygImageNodeView),
}).configure({ allowBase64: true, HTMLAttributes: { "data-keep-ratio": "true" } });
