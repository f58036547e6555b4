/*
 * Draws an inline-flex container that centres its children and takes its look from its props.
 * Corner shape, shadow and the caller's classes go into the class list, while size, background and
 * border become inline styles built from palette colours and spacing steps.
 */
import type { ReactNode } from "react";
import { cn } from "../cn";
import { palette, steps, type PaletteColor } from "../theme/palette";

const corners = {
  rounded: "rounded-[8px]",
  "rounded-2xl": "rounded-[16px]",
  circle: "rounded-full",
};

export interface BoxProps {
  type?: keyof typeof corners | undefined;
  bgColor?: PaletteColor | undefined;
  /** Of the background, in percent. */
  opacity?: number | undefined;
  /** In steps of the spacing scale, as the height; the full width without it. */
  width?: number | undefined;
  height?: number | undefined;
  /** 1 is a pixel, more are steps. */
  borderSize?: number | undefined;
  borderColor?: PaletteColor | undefined;
  shadowed?: boolean | undefined;
  className?: string | undefined;
  children?: ReactNode;
}

/**
 * A "transparent" bgColor leaves the background style out, so opacity then has no effect. With a
 * colour and opacity 40, the mix is 40% colour and the rest transparent, which fades the
 * background but not the children. A borderSize of 0 draws no border, 1 gives "1px", and 2 goes
 * through steps(2).
 */
export const Box = ({
  type,
  bgColor = "transparent",
  opacity = 100,
  width,
  height,
  borderSize = 0,
  borderColor = "transparent",
  shadowed,
  className,
  children,
}: BoxProps) => (
  <div
    className={cn(
      "inline-flex items-center justify-center",
      type && corners[type],
      shadowed && "shadow-md transition-shadow duration-200 hover:shadow-lg",
      className,
    )}
    style={{
      width: width === undefined ? "100%" : steps(width),
      height: height === undefined ? undefined : steps(height),
      backgroundColor:
        bgColor === "transparent"
          ? undefined
          : `color-mix(in srgb, ${palette[bgColor]} ${opacity}%, transparent)`,
      border:
        borderSize > 0
          ? `${borderSize === 1 ? "1px" : steps(borderSize)} solid ${palette[borderColor]}`
          : undefined,
    }}
  >
    {children}
  </div>
);
