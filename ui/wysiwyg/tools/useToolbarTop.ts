import type { Editor } from "@tiptap/react";
import { useEffect, useState } from "react";

const distance = 55;

const findSelectedElement = ({ view, state }: Editor) => {
  const { from } = state.selection;
  const place = view.domAtPos(from).node;
  // A picture or a video selected as a whole has no place of its own in the text.
  const node = place === view.dom ? (view.nodeDOM(from) ?? place) : place;
  return node instanceof Element ? node : node.parentElement;
};

const findTop = (editor: Editor): number => {
  const wrapper = editor.view.dom.closest("#wysiwyg");
  const element = findSelectedElement(editor);
  if (!wrapper || !element) return 0;
  return element.getBoundingClientRect().top - wrapper.getBoundingClientRect().top - distance;
};

/** Keeps the toolbar above the line in which the selection starts. */
export const useToolbarTop = (editor: Editor): number => {
  const [top, setTop] = useState(() => findTop(editor));

  useEffect(() => {
    const follow = () => setTop(findTop(editor));
    editor.on("selectionUpdate", follow);
    return () => void editor.off("selectionUpdate", follow);
  }, [editor]);

  return top;
};
