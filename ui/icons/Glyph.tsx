import firstIcons from "./firstIcons.json";
import firstSprite from "./firstIcons.generated.svg?no-inline";
import sprite from "./icons.generated.svg?no-inline";

interface GlyphProps {
  symbol: string;
  size: number;
  solid: boolean;
  className?: string | undefined;
  label?: string | undefined;
}

/** One symbol of the sprites, in the current text colour. Screens use Icon or KitIcon. */
export const Glyph = ({ symbol, size, solid, className, label }: GlyphProps) => (
  <svg
    width={size}
    height={size}
    className={className}
    fill="currentColor"
    // Small outlines would look thin beside text: they get a little more weight.
    {...(size <= 16 && !solid && { stroke: "currentColor", strokeWidth: 8 })}
    {...(label ? { role: "img", "aria-label": label } : { "aria-hidden": true })}
  >
    <use href={`${firstIcons.includes(symbol) ? firstSprite : sprite}#${symbol}`} />
  </svg>
);
