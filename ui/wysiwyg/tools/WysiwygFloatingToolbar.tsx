/*
 * Lays out the editor's tools in a toolbar whose top position follows from useToolbarTop. The
 * outer component takes the editor from context and renders nothing until there is one; the inner
 * one can then rely on it. The tools get no editor passed in, so they too depend on that context.
 */
import { Toolbar } from "@base-ui/react/toolbar";
import { useCurrentEditor, type Editor } from "@tiptap/react";
import { useTranslation } from "react-i18next";
import { useToolbarTop } from "./useToolbarTop";
import { WysiwygHighlightColor, WysiwygTextColor } from "./WysiwygColors";
import { WysiwygHeadingMenu } from "./WysiwygHeadingMenu";
import { WysiwygLink } from "./WysiwygLink";
import { WysiwygListMenu } from "./WysiwygListMenu";
import { WysiwygMarks, WysiwygQuote } from "./WysiwygMarks";
import { WysiwygPicture } from "./WysiwygPicture";
import { WysiwygTextAlign } from "./WysiwygTextAlign";
import { WysiwygVideo } from "./WysiwygVideo";
import "./toolbar.css";

export interface ToolbarOptions {
  noImage?: boolean;
  /**
   * Independent of email: the video tool stays in a mail's toolbar unless this is set.
   */
  noVideo?: boolean;
  /** The text is sent by e-mail: no quotations, and no pictures, which mails can't hold. */
  email?: boolean;
}

const Separator = () => <Toolbar.Separator className="h-6 w-px shrink-0 bg-neutral-lighter" />;

/**
 * Separate from WysiwygFloatingToolbar because hooks can't be called conditionally, and
 * useToolbarTop is given an editor that exists.
 */
const Tools = ({ editor, noImage, noVideo, email }: ToolbarOptions & { editor: Editor }) => {
  const { t } = useTranslation("communication");
  const top = useToolbarTop(editor);
  return (
    <Toolbar.Root
      aria-label={t("components.WysiwygFloatingToolbar.label")}
      className="wysiwyg-toolbar"
      style={{ top }}
      // A press on a tool leaves the text selected, also where buttons don't take the focus.
      onMouseDown={(event) => event.preventDefault()}
    >
      <WysiwygHeadingMenu />
      <WysiwygListMenu />
      <Separator />
      <WysiwygMarks />
      <WysiwygLink />
      {!email && <WysiwygQuote />}
      {!noImage && !email && <WysiwygPicture />}
      {!noVideo && <WysiwygVideo />}
      <Separator />
      <WysiwygTextColor />
      <WysiwygHighlightColor />
      <WysiwygTextAlign />
    </Toolbar.Root>
  );
};

export const WysiwygFloatingToolbar = (options: ToolbarOptions) => {
  const { editor } = useCurrentEditor();
  return editor && <Tools editor={editor} {...options} />;
};
