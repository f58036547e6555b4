import Quill from "quill-next";
import { youtubeFrame } from "../../core/links/youtubeFrame";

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

export const createDeltaEngine = (element: HTMLElement, placeholder: string) =>
  new Quill(element, {
    theme: "snow",
    placeholder,
    formats: formats.split(" "),
    modules: { toolbar },
  });

export type DeltaEngine = ReturnType<typeof createDeltaEngine>;
