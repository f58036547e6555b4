/*
 * Offers bulleted and numbered lists in one menu, whose button is active inside either.
 */
import { useTranslation } from "react-i18next";
import { ToolMenu } from "./ToolMenu";
import { useEditorTool } from "./useEditorTool";

export const WysiwygListMenu = () => {
  const { t } = useTranslation("communication");
  // Both can be true at once, as in a bulleted list nested in a numbered one. The button then
  // shows the numbered icon and both entries are marked as current.
  const { editor, state } = useEditorTool((current) => ({
    bullet: current.isActive("bulletList"),
    ordered: current.isActive("orderedList"),
  }));

  return (
    <ToolMenu
      editor={editor}
      label={t("components.WysiwygListMenu.label")}
      icon={state.ordered ? "ListOrderedOutline" : "ListSimpleOutline"}
      active={state.bullet || state.ordered}
      items={[
        {
          icon: "ListSimpleOutline",
          label: t("components.WysiwygListMenu.simpleList"),
          current: state.bullet,
          // Choosing the current kind again takes the text out of the list.
          onSelect: () => editor.chain().focus().toggleBulletList().run(),
        },
        {
          icon: "ListOrderedOutline",
          label: t("components.WysiwygListMenu.orderedList"),
          current: state.ordered,
          onSelect: () => editor.chain().focus().toggleOrderedList().run(),
        },
      ]}
    />
  );
};
