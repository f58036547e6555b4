/*
 * Inserts a picture chosen from the device, or crops the one that is selected. Both ways set the
 * same picture state, which opens the crop dialog, and both end in insert; only there does the
 * document change.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { toast } from "../../../core/notices/toasts";
import { goBehindMedia } from "../media/writeBehindMedia";
import { chooseFile } from "./chooseFile";
import { CropDialog } from "./CropDialog";
import type { CroppedPicture } from "./cropPicture";
import { readDataUrl } from "../../../core/files/readDataUrl";
import { ToolButton } from "./ToolButton";
import { useEditorTool } from "./useEditorTool";

const standardWidth = 200;

export const WysiwygPicture = () => {
  const { t } = useTranslation(["communication", "errors"]);
  const { editor, state: selected } = useEditorTool((current) =>
    current.isActive("image")
      ? (current.getAttributes("image") as { src: string; width: number })
      : undefined,
  );
  const [picture, setPicture] = useState<string>();

  // Choosing no file leaves everything as it was; a file that can't be read gives a notice.
  const choose = async () => {
    try {
      const file = await chooseFile("image/*");
      if (file) setPicture(await readDataUrl(file));
    } catch {
      toast.error(t("errors:default"));
    }
  };

  const insert = ({ src, width, height }: CroppedPicture) => {
    // A selected picture keeps its width; a new one gets at most 200. Cropped to 800 by 600, a new
    // one is shown at 200 by 150, while one only 100 wide isn't enlarged.
    const shownWidth = selected?.width ?? Math.min(standardWidth, width);
    const shownHeight = Math.round((shownWidth * height) / width);
    // Another selected item, such as a video, would be replaced by setImage. A selected picture
    // stays selected because it should be replaced.
    if (!selected) goBehindMedia(editor.view);
    editor.chain().setImage({ src, width: shownWidth, height: shownHeight }).focus().run();
    // Still selected, it would be what the next press crops.
    if (!selected) goBehindMedia(editor.view);
    setPicture(undefined);
  };

  return (
    <>
      <ToolButton
        label={t("components.WysiwygPicture.label")}
        icon="PictureOutline"
        active={selected !== undefined}
        onClick={() => (selected ? setPicture(selected.src) : void choose())}
      />
      <CropDialog picture={picture} onClose={() => setPicture(undefined)} onConfirm={insert} />
    </>
  );
};
