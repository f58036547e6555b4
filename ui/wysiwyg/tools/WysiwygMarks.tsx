/*
 * Provides the buttons that switch a mark on the selected text, all built from one component that
 * reads whether its mark is active and toggles it on a press.
 */
import { useTranslation } from "react-i18next";
import { ToolButton } from "./ToolButton";
import { useEditorTool } from "./useEditorTool";

/**
 * Each name serves as the editor's mark name, the translation key and the React key, so renaming
 * one affects all three.
 */
const marks = [
  { name: "bold", icon: "BoldOutline" },
  { name: "italic", icon: "ItalicOutline" },
  { name: "strike", icon: "StrikethroughOutline" },
  { name: "underline", icon: "UnderlineOutline" },
] as const;

const quote = { name: "code", icon: "QuoteOutline" } as const;

/**
 * Focus comes before the toggle, so typing can go on in the text at once.
 */
const MarkButton = ({ name, icon }: (typeof marks)[number] | typeof quote) => {
  const { t } = useTranslation("communication");
  const { editor, state: active } = useEditorTool((current) => current.isActive(name));
  return (
    <ToolButton
      label={t(`components.WysiwygMarks.${name}`)}
      icon={icon}
      active={active}
      aria-pressed={active}
      onClick={() => editor.chain().focus().toggleMark(name).run()}
      className={name === "code" ? "bg-transparent" : undefined}
    />
  );
};

export const WysiwygMarks = () => marks.map((mark) => <MarkButton key={mark.name} {...mark} />);

/** Quotations are stored as inline code, which the content's styles draw as a block. */
export const WysiwygQuote = () => <MarkButton {...quote} />;
