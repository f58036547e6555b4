/*
 * Extends tiptap's YouTube node with a size of its own and draws it in the editor through a React
 * view.
 */
import { Youtube } from "@tiptap/extension-youtube";
import { ReactNodeViewRenderer } from "@tiptap/react";
import { WysiwygYoutubeNodeView } from "./WysiwygYoutubeNodeView";

const pixels = (name: "width" | "height", standard: number) => ({
  default: standard,
  // Zero falls back to the standard just as a missing number does: a height of "0" is read as 360.
  parseHTML: (element: HTMLElement) =>
    Number.parseInt(element.getAttribute(name) ?? "", 10) || standard,
});

/** A video with its size. Its address is kept as it was stored. */
export const WysiwygYoutube = Youtube.extend({
  addAttributes: () => ({
    src: { default: null },
    width: pixels("width", 640),
    height: pixels("height", 360),
  }),
  addNodeView: () => ReactNodeViewRenderer(WysiwygYoutubeNodeView),
}).configure({ nocookie: true, allowFullscreen: true, controls: false });
