/*
 * Opens a popover with a row of colour swatches and reports the chosen one. Opening reads the
 * colours, the active colour is looked up among them, and a press calls onSelect and closes the
 * popover. Applying the colour is left to the caller, whose next activeColor moves the mark.
 */
import type { Editor } from "@tiptap/react";
import { Fragment, useState, type ReactElement } from "react";
import { useTranslation } from "react-i18next";
import { Popover, PopoverContent } from "../../overlays/Popover";
import { findPaletteColor, paletteColorNames, type PaletteColor } from "./palettes";
import { returnToText } from "./returnToText";
import { WysiwygColorSwatch } from "./WysiwygColorSwatch";

interface WysiwygColorPaletteProps {
  editor: Editor;
  label: string;
  /** Called whenever it opens. */
  readColors: () => PaletteColor[];
  activeColor: PaletteColor;
  /** A second press on the active colour takes it away. */
  onSelect: (color: PaletteColor) => void;
  /** The button that opens it. */
  children: ReactElement;
}

/**
 * Colours and paletteColorNames are paired by index, so both must keep the same order.
 */
export const WysiwygColorPalette = ({
  editor,
  label,
  readColors,
  activeColor,
  onSelect,
  children,
}: WysiwygColorPaletteProps) => {
  const { t } = useTranslation("communication");
  const [open, setOpen] = useState(false);
  const [colors, setColors] = useState<PaletteColor[]>([]);
  // Swatches are compared with this by ===. While it is undefined, a swatch without a colour
  // counts as the active one.
  const active = findPaletteColor(colors, activeColor);
  const toggle = (opens: boolean) => {
    // Read in the same update that opens the popover, so its first render already has the colours.
    if (opens) setColors(readColors());
    setOpen(opens);
  };

  return (
    <Popover open={open} onOpenChange={toggle}>
      {children}
      <PopoverContent
        align="start"
        aria-label={label}
        finalFocus={returnToText(editor)}
        className="flex min-w-80 items-center justify-between gap-2 p-3"
      >
        {colors.map((color, index) => (
          <Fragment key={paletteColorNames[index]}>
            <WysiwygColorSwatch
              color={color}
              active={color === active}
              aria-label={
                color === undefined
                  ? undefined
                  : t(`components.WysiwygColorPalette.${paletteColorNames[index]}`)
              }
              onClick={() => {
                // Undefined means no colour: it is sent for the active swatch and for one that has
                // no colour itself.
                onSelect(color === active ? undefined : color);
                setOpen(false);
              }}
            />
            {index === 2 && <span className="h-8 w-px bg-neutral-lighter" />}
          </Fragment>
        ))}
      </PopoverContent>
    </Popover>
  );
};
