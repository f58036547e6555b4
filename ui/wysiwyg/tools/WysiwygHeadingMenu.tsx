/*
 * Offers plain text and three heading levels, and shows on its button which of them the selection
 * has.
 */
import { useTranslation } from "react-i18next";
import { ToolMenu } from "./ToolMenu";
import { useEditorTool } from "./useEditorTool";

/**
 * All six are recognised, though only three are offered. A level 4 heading thus makes the button
 * active but labels it as text, and no entry is marked as current.
 */
const levels = [1, 2, 3, 4, 5, 6] as const;
const offered = [1, 2, 3] as const;
const icons = { 1: "Heading1Outline", 2: "Heading2Outline", 3: "Heading3Outline" } as const;

export const WysiwygHeadingMenu = () => {
  const { t } = useTranslation("communication");
  const { editor, state: level } = useEditorTool((current) =>
    levels.find((candidate) => current.isActive("heading", { level: candidate })),
  );
  const offeredLevel = offered.find((candidate) => candidate === level);
  const text = t(`components.WysiwygHeadingMenu.${offeredLevel ? `h${offeredLevel}` : "text"}`);

  return (
    <ToolMenu
      editor={editor}
      label={text}
      active={level !== undefined}
      className="w-auto px-2.5 text-sm font-semibold whitespace-nowrap"
      items={[
        {
          icon: "Type1Outline",
          label: t("components.WysiwygHeadingMenu.text"),
          current: level === undefined,
          // Toggling the level that is already set turns the heading back into a paragraph. Plain
          // text has no level, so nothing happens.
          onSelect: () => level && editor.chain().focus().toggleHeading({ level }).run(),
        },
        ...offered.map((item) => ({
          icon: icons[item],
          label: t(`components.WysiwygHeadingMenu.h${item}`),
          current: item === level,
          // Being a toggle, choosing the current level again also returns to plain text.
          onSelect: () => editor.chain().focus().toggleHeading({ level: item }).run(),
        })),
      ]}
    >
      {text}
    </ToolMenu>
  );
};
