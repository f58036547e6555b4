/*
 * Offers three text alignments in a menu whose button shows the icon of the current one.
 */
import { useTranslation } from "react-i18next";
import { ToolMenu } from "./ToolMenu";
import { useEditorTool } from "./useEditorTool";

const icons = {
  left: "AlignLeftOutline",
  center: "AlignCenterOutline",
  right: "AlignRightOutline",
} as const;
const alignments = ["left", "center", "right"] as const;

export const WysiwygTextAlign = () => {
  const { t } = useTranslation("communication");
  // The first match wins. If none matches, the button falls back to the left icon, but no entry is
  // marked as current.
  const { editor, state: current } = useEditorTool((state) =>
    alignments.find((textAlign) => state.isActive({ textAlign })),
  );

  return (
    <ToolMenu
      editor={editor}
      label={t("components.WysiwygTextAlign.label")}
      icon={icons[current ?? "left"]}
      items={alignments.map((alignment) => ({
        icon: icons[alignment],
        label: t(`components.WysiwygTextAlign.${alignment}`),
        current: alignment === current,
        onSelect: () => editor.chain().focus().setTextAlign(alignment).run(),
      }))}
    />
  );
};
