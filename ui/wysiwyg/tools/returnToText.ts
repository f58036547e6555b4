import type { Editor } from "@tiptap/react";

/** For what a tool opened: the selection is there again when it closes. */
export const returnToText = (editor: Editor) => () => {
  editor.view.focus();
  return false;
};
