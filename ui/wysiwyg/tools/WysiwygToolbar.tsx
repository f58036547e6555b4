import { Toolbar } from "@base-ui/react/toolbar";
import { useTranslation } from "react-i18next";
import { WysiwygHighlightColor, WysiwygTextColor } from "./WysiwygColors";
import { WysiwygHeadingMenu } from "./WysiwygHeadingMenu";
import { WysiwygLink } from "./WysiwygLink";
import { WysiwygListMenu } from "./WysiwygListMenu";
import { WysiwygMarks, WysiwygQuote } from "./WysiwygMarks";
import { WysiwygPicture } from "./WysiwygPicture";
import { WysiwygTextAlign } from "./WysiwygTextAlign";
import { WysiwygVideo } from "./WysiwygVideo";

export interface ToolbarOptions {
  noImage?: boolean;
  noVideo?: boolean;
  /** The text is sent by e-mail: no quotations, and no pictures, which mails can't hold. */
  email?: boolean;
}

const Separator = () => <Toolbar.Separator className="h-6 w-px shrink-0 bg-neutral-lighter" />;

/** Stands above the text and stays in sight while a long one scrolls. */
export const WysiwygToolbar = ({ noImage, noVideo, email }: ToolbarOptions) => {
  const { t } = useTranslation("communication");
  return (
    <Toolbar.Root
      aria-label={t("components.WysiwygFloatingToolbar.label")}
      className="wysiwyg-toolbar sticky"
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
