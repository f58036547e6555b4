import { Glyph } from "./Glyph";
import type icons from "./icons.json";

type Variants<Entry> = Entry extends unknown ? keyof Entry : never;

export type IconName = keyof typeof icons.system;
export type IconVariant = Variants<(typeof icons.system)[IconName]>;

const IconSize = {
  xsmall: 12,
  small: 16,
  medium: 24,
  large: 32,
  xlarge: 48,
  xxlarge: 56,
} as const;

interface IconProps {
  name: IconName;
  variant?: IconVariant;
  size?: keyof typeof IconSize;
  className?: string | undefined;
}

export const Icon = ({ name, variant = "default", size = "medium", className }: IconProps) => (
  <Glyph
    symbol={variant === "default" ? name : `${name}-${variant}`}
    size={IconSize[size]}
    solid={variant === "fill"}
    className={className}
  />
);
