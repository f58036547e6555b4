/*
 * Renders a tiptap editor with its toolbar and reports the text as HTML through onChange. The
 * starting text is cleaned once, and that cleaned text also decides whether the editor can hold
 * pictures and videos. Both results go into useEditor, which sends pasted HTML through
 * cleanPastedHtml. The toolbar finds the editor through EditorContext.
 */
import { EditorContent, EditorContext, useEditor } from "@tiptap/react";
import { useImperativeHandle, useState, type Ref } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { sanitizeHtml } from "../html/sanitizeHtml";
import { cleanPastedHtml } from "./cleanPastedHtml";
import { createExtensions } from "./extensions";
import { writeBehindMedia } from "./media/writeBehindMedia";
import { roomForBars } from "./tools/roomForBars";
import { WysiwygToolbar, type ToolbarOptions } from "./tools/WysiwygToolbar";

export interface WysiwygProps extends ToolbarOptions {
  /** Read once: the editor keeps its own content. */
  defaultValue?: string;
  onChange?: ((html: string) => void) | undefined;
  onBlur?: (() => void) | undefined;
  /** The border belongs to the caller. */
  className?: string;
  placeholder?: string;
  ref?: Ref<Pick<HTMLElement, "focus">> | undefined;
  id?: string | undefined;
  "aria-labelledby"?: string | undefined;
  "aria-describedby"?: string | undefined;
  "aria-invalid"?: true | undefined;
  "aria-required"?: true | undefined;
}

/** Of all that a form gives to a field, what the editable text itself shows. */
const ariaOf = (props: object): Record<string, string> =>
  Object.fromEntries(
    Object.entries(props)
      .filter(([name, value]) => name.startsWith("aria-") && value)
      .map(([name, value]) => [name, String(value)]),
  );

/**
 * The rest can hold more than the declared aria attributes, because WysiwygField spreads all it
 * receives. ariaOf lets through only names that begin with aria- and have a truthy value: an
 * aria-invalid of true becomes the string "true", while status is left out.
 */
const Wysiwyg = ({
  defaultValue = "",
  onChange,
  onBlur,
  className,
  placeholder,
  ref,
  id,
  noImage = false,
  noVideo = false,
  email = false,
  ...props
}: WysiwygProps) => {
  const { t } = useTranslation("communication");
  // Serves as the placeholder and, where no aria-labelledby is given, also as the accessible name
  // of the text.
  const hint = placeholder ?? t("components.Wysiwyg.placeholder");
  // A state without a setter keeps its first result, so a later defaultValue changes nothing. It
  // has to come before the extensions, which test it for media.
  const [content] = useState(() => sanitizeHtml(defaultValue));
  // Mail programs don't show the pictures of our texts. Those that an e-mail already has aren't lost.
  const [extensions] = useState(() =>
    createExtensions(hint, !email || /<(img|iframe)\b/.test(content)),
  );

  const editor = useEditor({
    extensions,
    content,
    editorProps: {
      ...writeBehindMedia,
      scrollThreshold: roomForBars,
      scrollMargin: roomForBars,
      transformPastedHTML: cleanPastedHtml,
      attributes: {
        class: "wysiwyg__text",
        role: "textbox",
        "aria-multiline": "true",
        ...(id && { id }),
        ...(!props["aria-labelledby"] && { "aria-label": hint }),
        ...ariaOf(props),
      },
    },
    onUpdate: ({ editor: updated }) => onChange?.(updated.getHTML()),
    onBlur: () => onBlur?.(),
  });
  // The ref gives a focus method, not an element. It is made anew when the editor changes, so that
  // focus doesn't go to an earlier one.
  useImperativeHandle(ref, () => ({ focus: () => void editor.commands.focus() }), [editor]);

  return (
    <div id="wysiwyg" className={cn("wysiwyg company-custom-font-content", className)}>
      <EditorContext value={{ editor }}>
        <WysiwygToolbar noImage={noImage} noVideo={noVideo} email={email} />
        <EditorContent editor={editor} />
      </EditorContext>
    </div>
  );
};

export default Wysiwyg;
