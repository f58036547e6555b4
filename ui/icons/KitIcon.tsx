import { Glyph } from "./Glyph";
import type icons from "./icons.json";

export type KitIconName = keyof typeof icons.kit;

interface KitIconProps {
  name: KitIconName;
  /** Side in px. */
  size?: number;
  className?: string | undefined;
  /** Only for an icon that says something the text beside it doesn't. */
  label?: string;
}

export const KitIcon = ({ name, size = 16, className, label }: KitIconProps) => (
  <Glyph
    symbol={name}
    size={size}
    solid={name.endsWith("Solid")}
    className={className}
    label={label}
  />
);
