import { TextAlign } from "@tiptap/extension-text-align";
import { BackgroundColor, Color, TextStyle } from "@tiptap/extension-text-style";
import { Placeholder } from "@tiptap/extensions";
import { StarterKit } from "@tiptap/starter-kit";
import { isAllowedLink } from "./isAllowedLink";
import { WysiwygImage } from "./media/WysiwygImage";
import { WysiwygYoutube } from "./media/WysiwygYoutube";

/** What a written text can hold. What isn't listed here is dropped when it is pasted. */
export const createExtensions = (placeholder: string, hasMedia = true) => [
  StarterKit.configure({
    link: {
      openOnClick: false,
      autolink: true,
      defaultProtocol: "https",
      protocols: ["http", "https", "mailto", "tel"],
      isAllowedUri: isAllowedLink,
    },
  }),
  TextStyle,
  Color,
  BackgroundColor,
  TextAlign.configure({ types: ["heading", "paragraph"] }),
  Placeholder.configure({ placeholder }),
  ...(hasMedia ? [WysiwygYoutube, WysiwygImage] : []),
];
