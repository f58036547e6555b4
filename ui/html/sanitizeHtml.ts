import createPurifier from "dompurify";
import { youtubeFrame } from "../../core/links/youtubeFrame";

const tags =
  "p h1 h2 h3 h4 h5 h6 ul ol li blockquote pre hr br div span a img iframe " +
  "strong b em i u s strike del code sub sup";
const attributes =
  "style href target rel title src alt width height start allowfullscreen " +
  "data-keep-ratio data-youtube-video";

const styles = new Set(
  // Other word processors write bold, italics and lines as styles, also to take them back.
  "color background-color text-align font-weight font-style text-decoration".split(" "),
);
const linkProtocols = new Set(["http:", "https:", "mailto:", "tel:"]);

// Copying writes down how bold a heading is by itself: as bold text in it, it would get heavier.
const isHeadingsOwn = (element: Element, name: string) =>
  name === "font-weight" && /^h[1-6]$/.test(element.localName);

/** Keeps each value as it is written, so that the editor finds its colours again. */
const allowedStyle = (element: Element, style: string) =>
  style
    .split(";")
    .map((declaration) => declaration.trim())
    .filter((declaration) => {
      const [property = "", value = ""] = declaration.split(":");
      const name = property.trim().toLowerCase();
      return (
        styles.has(name) &&
        !isHeadingsOwn(element, name) &&
        /^(?!.*url)[-\w\s#%.,/()]+$/i.test(value)
      );
    })
    .join("; ");

const allowedLink = (address: string) =>
  URL.canParse(address, window.location.href) &&
  linkProtocols.has(new URL(address, window.location.href).protocol)
    ? address
    : undefined;

const allowedPicture = (address: string) =>
  /^(https?:\/\/|data:image\/)/i.test(address) ? address : undefined;

const allowedValue = (element: Element, name: string, value: string) => {
  if (name === "style") return allowedStyle(element, value) || undefined;
  if (name === "href") return allowedLink(value);
  if (name !== "src") return value;
  return element.localName === "iframe" ? youtubeFrame(value) : allowedPicture(value);
};

const setAttributes = (element: Element, values: Record<string, string>) => {
  for (const [name, value] of Object.entries(values)) element.setAttribute(name, value);
};

const complete: Record<string, (element: Element) => void> = {
  a: (link) => {
    link.removeAttribute("target");
    if (/^(https?:|\/)/i.test(link.getAttribute("href") ?? ""))
      setAttributes(link, { target: "_blank", rel: "noopener noreferrer nofollow" });
  },
  img: (picture) => {
    if (!picture.hasAttribute("src")) picture.remove();
    else if (!picture.hasAttribute("alt")) picture.setAttribute("alt", "");
  },
  iframe: (frame) => {
    if (!frame.hasAttribute("src")) frame.remove();
    else setAttributes(frame, { title: "YouTube video", loading: "lazy" });
  },
};

// A purifier of our own: its hooks are no one else's.
const purifier = createPurifier(window);
purifier.addHook("uponSanitizeAttribute", (element, attribute) => {
  const value = allowedValue(element, attribute.attrName, attribute.attrValue);
  if (value === undefined) attribute.keepAttr = false;
  else attribute.attrValue = value;
});
purifier.addHook("afterSanitizeAttributes", (element) => complete[element.localName]?.(element));

/**
 * The only way for HTML into the page and into the editor: what the editor itself can write stays,
 * everything else goes.
 */
export const sanitizeHtml = (html: string): string =>
  purifier.sanitize(html, {
    ALLOWED_TAGS: tags.split(" "),
    ALLOWED_ATTR: attributes.split(" "),
    ALLOW_DATA_ATTR: false,
    ALLOW_ARIA_ATTR: false,
  });
