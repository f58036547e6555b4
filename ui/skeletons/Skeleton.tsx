import { useMemo, type CSSProperties } from "react";
import { cn } from "../cn";
import { Text, type TextType } from "../text/Text";
import "./skeleton.css";

interface SkeletonProps {
  className?: string | undefined;
  style?: CSSProperties;
}

const between = (min: number, max: number) => Math.floor(Math.random() * (max - min + 1)) + min;

/** Widths in percent: nearly full lines, and a shorter last one, as a paragraph has them. */
const lineWidths = (count: number) =>
  Array.from({ length: count }, (_, i) => (i < count - 1 ? between(95, 100) : between(35, 90)));

interface SkeletonTextProps extends SkeletonProps {
  type?: TextType;
  /** How many lines, or the width of each in percent. */
  rows?: number | number[];
}

const Typography = ({ className, type = "body", rows = 1 }: SkeletonTextProps) => {
  // Lines that changed at every drawing would flicker.
  const widths = useMemo(() => (Array.isArray(rows) ? rows : lineWidths(rows)), [rows]);
  return (
    <Text type={type} as="div">
      {widths.map((width, i) => (
        <Skeleton
          key={i}
          className={cn("skeleton--typography", className)}
          style={{ width: `${width}%` }}
        />
      ))}
    </Text>
  );
};

const Avatar = ({ className = "" }: SkeletonProps) => (
  <Skeleton
    className={cn(
      "skeleton--avatar",
      !className.includes("h-") && "h-12",
      !className.includes("w-") && "w-12",
      !className.includes("rounded-") && "rounded-[16px]",
      className,
    )}
  />
);

/** A block in the place of something that is still loading. */
export const Skeleton = ({ className, style }: SkeletonProps) => (
  <span aria-hidden className={cn("skeleton", className)} style={style} />
);
Skeleton.Typography = Typography;
Skeleton.Avatar = Avatar;
