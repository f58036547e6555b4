/*
 * Turns an editor's delta into an HTML string. The delta is first cut into lines; a line with a
 * list attribute becomes a point of a list, and one without becomes a block, while the pieces
 * inside either go through the same inline step. Text and addresses are escaped, and colours,
 * alignments, links and pictures come out only if they pass their check. The markup and the stack
 * of open lists grow together in one pass, so the order of the lines decides the nesting.
 */
import { youtubeFrame } from "../../core/links/youtubeFrame";
import { linesOf, type Attributes, type Line, type Piece } from "./lines";

const escapes: Record<string, string> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
  "'": "&#39;",
};
const escape = (text: string) => text.replace(/[&<>"']/g, (character) => escapes[character] ?? "");

/**
 * Applied in this order from the inside out: a piece that is bold and italic has strong within em.
 */
const wrappers: [attribute: string, element: string][] = [
  ["bold", "strong"],
  ["italic", "em"],
  ["underline", "u"],
  ["strike", "s"],
];

/**
 * The value goes into a style attribute without escaping, so the pattern must admit no quote,
 * colon, semicolon or angle bracket.
 */
const isColour = (value: unknown): value is string =>
  typeof value === "string" && /^[#\w\s(),.%-]+$/.test(value) && !/url/i.test(value);

const isLink = (address: unknown): address is string =>
  typeof address === "string" && /^(https?:\/\/|mailto:|tel:)/i.test(address);

const isPicture = (address: unknown): address is string =>
  typeof address === "string" && /^(https?:\/\/|data:image\/(?!svg))/i.test(address);

const embed = ({ image, video }: Record<string, unknown>): string => {
  if (isPicture(image)) return `<img src="${escape(image)}" alt="">`;
  const frame = typeof video === "string" ? youtubeFrame(video) : undefined;
  return frame ? `<iframe src="${escape(frame)}" allowfullscreen="true"></iframe>` : "";
};

const inline = ({ insert, attributes }: Piece): string => {
  let html = typeof insert === "string" ? escape(insert) : embed(insert);
  for (const [name, element] of wrappers)
    if (attributes[name]) html = `<${element}>${html}</${element}>`;
  const { script, color, background, link } = attributes;
  if (script === "sub" || script === "super") {
    const element = script === "sub" ? "sub" : "sup";
    html = `<${element}>${html}</${element}>`;
  }
  const style = [
    isColour(color) && `color: ${color}`,
    isColour(background) && `background-color: ${background}`,
  ].filter(Boolean);
  if (style.length > 0) html = `<span style="${style.join("; ")}">${html}</span>`;
  return isLink(link) ? `<a href="${escape(link)}">${html}</a>` : html;
};

const alignment = ({ align }: Attributes) =>
  align === "center" || align === "right" || align === "justify"
    ? ` style="text-align: ${align}"`
    : "";

/**
 * A line without any output still gets a break, so that it keeps its height.
 */
const content = ({ pieces }: Line) => pieces.map(inline).join("") || "<br>";

const block = (line: Line): string => {
  const { header, blockquote } = line.attributes;
  const isHeading = typeof header === "number" && [1, 2, 3, 4, 5, 6].includes(header);
  const element = isHeading ? `h${header}` : blockquote ? "blockquote" : "p";
  return `<${element}${alignment(line.attributes)}>${content(line)}</${element}>`;
};

const listOf = ({ attributes: { list } }: Line) =>
  list === "ordered" ? "ol" : typeof list === "string" ? "ul" : undefined;
const depthOf = ({ attributes: { indent } }: Line) =>
  typeof indent === "number" ? Math.min(Math.max(indent, 0), 8) : 0;

/** An editor's document as HTML of which nothing can run: only what is written here comes out. */
export const deltaToHtml = (delta: unknown): string => {
  let html = "";
  /** The lists that are open, the innermost last; each has an open point. */
  const open: string[] = [];
  const closeTo = (depth: number) => {
    // The innermost list goes first, and its last point is closed before the list itself.
    while (open.length > depth) html += `</li></${open.pop()}>`;
  };
  for (const line of linesOf(delta)) {
    const list = listOf(line);
    if (!list) {
      closeTo(0);
      html += block(line);
      continue;
    }
    // Indent 0 is depth 1. A first point with indent 2 opens three lists, the outer two with an
    // empty point to hold the next.
    const depth = depthOf(line) + 1;
    closeTo(depth);
    // A list of the other kind at the same depth cannot take this point, so it is closed and the
    // loop below opens a new one.
    if (open.length === depth && open.at(-1) !== list) closeTo(depth - 1);
    if (open.length === depth) html += "</li>";
    while (open.length < depth) {
      html += `<${list}>`;
      open.push(list);
      if (open.length < depth) html += "<li>";
    }
    html += `<li${alignment(line.attributes)}>${content(line)}`;
  }
  closeTo(0);
  return html;
};
