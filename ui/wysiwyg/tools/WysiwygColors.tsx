/*
 * Provides the text colour and highlight tools, which are one component set up with different
 * attributes and palettes. The colour at the selection is read from the textStyle mark and shown
 * as active in the palette; a choice there is written back to the same mark.
 */
import { useTranslation } from "react-i18next";
import { PopoverTrigger } from "../../overlays/Popover";
import { KitIcon, type KitIconName } from "../../icons/KitIcon";
import { wysiwygHighlightColors, wysiwygTextColors, type PaletteColor } from "./palettes";
import { ToolButton } from "./ToolButton";
import { useEditorTool } from "./useEditorTool";
import { WysiwygColorPalette } from "./WysiwygColorPalette";

interface ColorToolProps {
  attribute: "color" | "backgroundColor";
  label: string;
  icon: KitIconName;
  readColors: () => PaletteColor[];
}

const ColorTool = ({ attribute, label, icon, readColors }: ColorToolProps) => {
  // An empty string or null counts as no colour, so the button then isn't shown as active.
  const { editor, state: current } = useEditorTool((state) => {
    const styles = state.getAttributes("textStyle") as Record<string, string | null>;
    return styles[attribute] || undefined;
  });
  const apply = (color: PaletteColor) => {
    // Both colours share one mark, and setMark merges attributes: clearing the highlight of red
    // text sets only backgroundColor to null and keeps the red.
    const chain = editor
      .chain()
      .focus()
      .setMark("textStyle", { [attribute]: color ?? null });
    // After clearing, a mark with no attributes left would remain as an empty span, so it is
    // removed.
    (color ? chain : chain.removeEmptyTextStyle()).run();
  };

  return (
    <WysiwygColorPalette
      editor={editor}
      label={label}
      readColors={readColors}
      activeColor={current}
      onSelect={apply}
    >
      <ToolButton opens render={<PopoverTrigger />} label={label} active={current !== undefined}>
        <span className="grid size-6 place-items-center rounded-sm bg-white ring-1 ring-neutral-lighter">
          <KitIcon name={icon} size={20} />
        </span>
      </ToolButton>
    </WysiwygColorPalette>
  );
};

export const WysiwygTextColor = () => (
  <ColorTool
    attribute="color"
    label={useTranslation("communication").t("components.WysiwygTextColor.label")}
    icon="Type2Outline"
    readColors={wysiwygTextColors}
  />
);

export const WysiwygHighlightColor = () => (
  <ColorTool
    attribute="backgroundColor"
    label={useTranslation("communication").t("components.WysiwygHighlightColor.label")}
    icon="HighlighterOutline"
    readColors={wysiwygHighlightColors}
  />
);
