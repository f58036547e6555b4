import { useCurrentEditor, useEditorState, type Editor } from "@tiptap/react";

/** The editor that the toolbar belongs to, and the part of its state that a tool shows. */
export const useEditorTool = <State>(select: (editor: Editor) => State) => {
  const { editor } = useCurrentEditor();
  if (!editor) throw new Error("An editor's tool stands outside its editor");
  const state = useEditorState({ editor, selector: (snapshot) => select(snapshot.editor) });
  return { editor, state };
};
