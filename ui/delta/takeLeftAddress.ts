import type { BaseTooltip } from "quill-next/dist/themes/base";
import { playerAddress } from "../wysiwyg/media/youtubeAddress";
import type { DeltaEngine } from "./engine";

/** The address of a link or video counts once its field is left, and not only with the field's own button. */
export const takeLeftAddress = (engine: DeltaEngine) => {
  const { tooltip } = engine.theme as { tooltip?: BaseTooltip };
  if (!tooltip?.textbox) return;
  const { root, textbox } = tooltip;
  let isTyped = false;
  textbox.addEventListener("input", () => (isTyped = true));
  // Its button would only be reached after the field was left.
  root.addEventListener("mousedown", (event) => {
    if (event.target !== textbox) event.preventDefault();
  });
  const save = tooltip.save.bind(tooltip);
  tooltip.save = () => {
    isTyped = false;
    save();
  };
  textbox.addEventListener("blur", () => {
    // Somebody copies the address from another window.
    if (!isTyped || document.activeElement === textbox) return;
    isTyped = false;
    // By Escape.
    if (root.classList.contains("ql-hidden")) return;
    const range = tooltip.linkRange ?? engine.selection.savedRange;
    if (root.dataset.mode === "link") {
      // With a range it leaves the focus alone.
      tooltip.linkRange = range;
      tooltip.save();
      return;
    }
    const video = playerAddress(textbox.value.trim());
    if (!video) return;
    engine.insertEmbed(range.index + range.length, "video", video, "user");
    tooltip.hide();
  });
};
