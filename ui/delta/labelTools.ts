import type { TFunction } from "i18next";

const tools = {
  header: ".ql-header .ql-picker-label",
  bold: "button.ql-bold",
  italic: "button.ql-italic",
  underline: "button.ql-underline",
  strike: "button.ql-strike",
  color: ".ql-color .ql-picker-label",
  background: ".ql-background .ql-picker-label",
  ordered: 'button.ql-list[value="ordered"]',
  bullet: 'button.ql-list[value="bullet"]',
  outdent: 'button.ql-indent[value="-1"]',
  indent: 'button.ql-indent[value="+1"]',
  align: ".ql-align .ql-picker-label",
  sub: 'button.ql-script[value="sub"]',
  super: 'button.ql-script[value="super"]',
  link: "button.ql-link",
  image: "button.ql-image",
  video: "button.ql-video",
  clean: "button.ql-clean",
  address: ".ql-tooltip input",
};

const options = {
  normal: ".ql-header .ql-picker-item:not([data-value])",
  h1: '.ql-header .ql-picker-item[data-value="1"]',
  h2: '.ql-header .ql-picker-item[data-value="2"]',
  left: ".ql-align .ql-picker-item:not([data-value])",
  center: '.ql-align .ql-picker-item[data-value="center"]',
  right: '.ql-align .ql-picker-item[data-value="right"]',
  justify: '.ql-align .ql-picker-item[data-value="justify"]',
  automatic: ":is(.ql-color, .ql-background) .ql-picker-item:not([data-value])",
};

// The engine writes these texts by its style sheet, in English; ours reads them from here.
const written = [
  "visit",
  "edit",
  "remove",
  "save",
  "enterLink",
  "enterVideo",
  "normal",
  "h1",
  "h2",
];

/** Gives the engine's toolbar names in the person's language. */
export const labelTools = (frame: HTMLElement, t: TFunction<"communication">) => {
  const text = (key: string) => t(`components.DeltaEditor.${key}`);

  for (const color of frame.querySelectorAll(".ql-picker-item[data-value^='#']"))
    color.setAttribute("aria-label", color.getAttribute("data-value") ?? "");
  for (const [key, selector] of Object.entries({ ...tools, ...options }))
    for (const tool of frame.querySelectorAll(selector)) {
      tool.setAttribute("aria-label", text(key));
      tool.setAttribute("title", text(key));
    }
  for (const input of frame.querySelectorAll<HTMLInputElement>(".ql-tooltip input")) {
    input.dataset.link = "https://";
    input.dataset.video = t("components.WysiwygVideo.placeholder");
  }
  for (const key of written) frame.style.setProperty(`--text-${key}`, JSON.stringify(text(key)));
};
