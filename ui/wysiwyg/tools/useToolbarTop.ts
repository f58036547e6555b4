import type { Editor } from "@tiptap/react";
import { useLayoutEffect, useState } from "react";

const distance = 55;

const findSelectedElement = ({ view, state }: Editor) => {
  const { from } = state.selection;
  const place = view.domAtPos(from).node;
  // A picture or a video selected as a whole has no place of its own in the text.
  const node = place === view.dom ? (view.nodeDOM(from) ?? place) : place;
  return node instanceof Element ? node : node.parentElement;
};

/** Keeps the toolbar above the line in which the selection starts. */
export const useToolbarTop = (editor: Editor): number => {
  const [top, setTop] = useState(0);

  useLayoutEffect(() => {
    const follow = () => {
      const wrapper = editor.view.dom.closest("#wysiwyg");
      const element = findSelectedElement(editor);
      if (wrapper && element)
        setTop(
          element.getBoundingClientRect().top - wrapper.getBoundingClientRect().top - distance,
        );
    };
    follow();
    editor.on("selectionUpdate", follow);
    return () => void editor.off("selectionUpdate", follow);
  }, [editor]);

  return top;
};
