/*
 * Uses the given shapes as a clip path over two full-size rectangles, a plain ground and a
 * gradient that is clear at both ends. Only the outlines of the shapes count, therefore; their own
 * fill is never seen.
 */
import { useId, type CSSProperties, type SVGProps } from "react";
import { cn } from "../cn";
import "./skeleton.css";

export interface ContentLoaderProps extends SVGProps<SVGSVGElement> {
  /** 1 is the usual pace, 2 half as fast. */
  speed?: number;
  backgroundColor?: string;
  foregroundColor?: string;
}

/** Draws SVG shapes as a placeholder, with a light running across them. */
export const ContentLoader = ({
  speed = 1,
  backgroundColor = "#F8F9FB",
  foregroundColor = "#CCCFE1",
  className,
  style,
  children,
  ...props
}: ContentLoaderProps) => {
  // Ids hold for the whole page: with fixed ones, several loaders would all refer to the shapes of
  // the first.
  const id = useId();
  // Hands the speed to the stylesheet; the wider type is needed because CSSProperties knows no
  // custom properties.
  const pace: CSSProperties & Record<`--${string}`, number> = { "--content-loader-pace": speed };
  return (
    <svg
      aria-hidden
      className={cn("max-w-full", className)}
      style={{ ...pace, ...style }}
      {...props}
    >
      <clipPath id={`${id}shapes`}>{children}</clipPath>
      <linearGradient id={`${id}light`}>
        <stop offset="20%" stopColor={foregroundColor} stopOpacity="0" />
        <stop offset="50%" stopColor={foregroundColor} stopOpacity="0.6" />
        <stop offset="80%" stopColor={foregroundColor} stopOpacity="0" />
      </linearGradient>
      <g clipPath={`url(#${id}shapes)`}>
        <rect width="100%" height="100%" fill={backgroundColor} />
        <rect
          width="100%"
          height="100%"
          fill={`url(#${id}light)`}
          className="content-loader__shine [transform-box:fill-box]"
        />
      </g>
    </svg>
  );
};
