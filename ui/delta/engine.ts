import Quill, { Link } from "quill-next";
import { withScheme } from "../../core/links/withScheme";
import { youtubeFrame } from "../../core/links/youtubeFrame";
import { linesFromTables } from "../wysiwyg/linesFromTables";
import { listsFromWord } from "../wysiwyg/listsFromWord";
import { takeLeftAddress } from "./takeLeftAddress";

const allowedAddress = /^(https?:\/\/|mailto:|tel:)./i;

/** The address as an event's page can open it; empty when it can't. */
const linkAddress = (typed: string) => {
  const address = withScheme(typed.trim());
  return allowedAddress.test(address) ? address : "";
};

class EventLink extends Link {
  static override sanitize = linkAddress;
  // The engine turns a link that answers nothing back into text.
  static override formats = (link: HTMLElement) => link.getAttribute("href") || null;
  override format(name: string, value: unknown) {
    const isAddress = name === Link.blotName && typeof value === "string";
    super.format(name, isAddress ? linkAddress(value) : value);
  }
}
Quill.register("formats/link", EventLink, true);

const Video = Quill.import("formats/video") as { sanitize: (address: string) => string };
// Frames of other hosts than the video service stay empty.
Video.sanitize = (address) => youtubeFrame(address) ?? "about:blank";

const toolbar = [
  [{ header: [1, 2, false] }],
  ["bold", "italic", "underline", "strike"],
  [{ color: [] }, { background: [] }],
  [{ list: "ordered" }, { list: "bullet" }, { indent: "-1" }, { indent: "+1" }, { align: [] }],
  [{ script: "sub" }, { script: "super" }],
  ["link", "image", "video"],
  ["clean"],
];

const formats =
  "header bold italic underline strike blockquote list indent link image script video align color background";

export const createDeltaEngine = (element: HTMLElement, placeholder: string) => {
  const engine = new Quill(element, {
    theme: "snow",
    bounds: element,
    placeholder,
    formats: formats.split(" "),
    modules: { toolbar },
  });
  // Tab leads on to the next field, as everywhere; the toolbar indents.
  delete engine.keyboard.bindings["Tab"];
  takeLeftAddress(engine);
  const { clipboard } = engine;
  const convert = clipboard.convert.bind(clipboard);
  clipboard.convert = ({ html = "", text = "" }, marks) =>
    convert({ html: linesFromTables(listsFromWord(html)), text }, marks);
  return engine;
};

export type DeltaEngine = ReturnType<typeof createDeltaEngine>;
