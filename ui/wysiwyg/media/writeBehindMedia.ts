import { NodeSelection, TextSelection } from "@tiptap/pm/state";
import type { EditorProps, EditorView } from "@tiptap/pm/view";

/** Leaves a selected picture or video for the empty line behind it, or for a new one. */
export const goBehindMedia = (view: EditorView): false => {
  const { selection, tr } = view.state;
  if (!(selection instanceof NodeSelection) || !selection.node.isAtom) return false;
  const { to, $to } = selection;
  if (!$to.nodeAfter?.isTextblock || $to.nodeAfter.content.size) {
    const line = $to.parent.contentMatchAt($to.indexAfter()).defaultType?.create();
    if (line) tr.insert(to, line);
  }
  view.dispatch(tr.setSelection(TextSelection.create(tr.doc, to + 1)));
  return false;
};

/** What was inserted stays selected: without these, whatever is written next would replace it. */
export const writeBehindMedia: EditorProps = {
  // A line break. Enter alone makes a line of its own.
  handleKeyDown: (view, { key, shiftKey }) => key === "Enter" && shiftKey && goBehindMedia(view),
  handleKeyPress: goBehindMedia,
  handlePaste: goBehindMedia,
  handleDOMEvents: {
    // Accents and other composed letters.
    compositionstart: goBehindMedia,
    // A phone's keyboard presses no keys.
    beforeinput: (view, { inputType }) => inputType === "insertText" && goBehindMedia(view),
  },
};
