/*
 * Draws a ring of coloured arcs with optional text in its middle and a tooltip for the arc under
 * the pointer. Each value is turned into a length along the circumference, and each arc is shifted
 * by the lengths before it. The same shares and values feed the tooltip and the text for screen
 * readers. When loading, or when there is nothing to draw, a plain ring in the empty colour is
 * added.
 */
import { useState } from "react";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useFormatPercent } from "../../../core/money/useFormatPercent";
import { cn } from "../../../ui/cn";
import { Skeleton } from "../../../ui/skeletons/Skeleton";
import { Text } from "../../../ui/text/Text";
import { emptyColor, type GraphSlice } from "./buildGraphSlices";
import { CircleGraphTooltip } from "./CircleGraphTooltip";
import { shareOf } from "./shareOf";

interface CircleGraphProps {
  /** Width and height in px; it shrinks where there is less room. */
  size: number;
  data: readonly GraphSlice[];
  /** In the middle: a caption, and the main figure under it. */
  label?: string;
  legend?: string;
  /** The figure is a number of cents. */
  isLegendMoney?: boolean;
  /** The slices are cents. */
  isGraphMoney?: boolean;
  /** Of 100 units of the whole drawing. */
  strokeWidth?: number;
  className?: string;
  loading?: boolean;
}

/**
 * In units of the 100 by 100 drawing. At the default stroke of 7 the outer edge lies at 48.5, just
 * inside the box.
 */
const radius = 45;
const circumference = 2 * Math.PI * radius;
const ring = { cx: 50, cy: 50, r: radius, fill: "none" };

/** A ring divided into arcs, clockwise from the top. */
export const CircleGraph = ({
  size,
  data,
  label,
  legend,
  isLegendMoney = false,
  isGraphMoney = false,
  strokeWidth = 7,
  className,
  loading = false,
}: CircleGraphProps) => {
  const formatMoney = useFormatMoney();
  const formatPercent = useFormatPercent();
  // Set when the pointer enters an arc and not while it moves, so the tooltip stays where the arc
  // was entered.
  const [pointed, setPointed] = useState<{ slice: GraphSlice; x: number; y: number }>();
  const total = data.reduce((sum, { value }) => sum + value, 0);
  const shareText = ({ value }: GraphSlice) => formatPercent(shareOf(value, total));
  const valueOf = ({ value }: GraphSlice) => (isGraphMoney ? formatMoney(value) : String(value));
  // The check on the total avoids dividing by zero; all lengths are then 0 and no arc is drawn.
  const lengths = data.map(({ value }) => (total > 0 ? (value / total) * circumference : 0));
  const drawn = data.flatMap((slice, i) => {
    const length = lengths[i] ?? 0;
    // A negative dash offset moves the start of the arc forward. For values 25 and 75 the
    // circumference of about 282.7 splits into 70.7 and 212.1, so the second arc gets an offset of
    // -70.7.
    const offset = -lengths.slice(0, i).reduce((sum, before) => sum + before, 0);
    // Empty slices are dropped here: round line caps would otherwise leave a dot for them.
    return length > 0 ? [{ slice, length, offset }] : [];
  });
  // Read out in place of the drawing, for instance as a name, its share and its value for every
  // drawn arc.
  const summary = drawn.map(
    ({ slice }) => `${slice.name}: ${shareText(slice)} - ${valueOf(slice)}`,
  );

  // A circle's outline begins at the right, hence the rotation by -90 degrees to start at the top.
  // The drawing is announced as an image if it has arcs and isn't loading; otherwise it is hidden
  // from screen readers. The text in the middle ignores the pointer, so it can't block the arcs.
  return (
    <div
      className={cn("relative aspect-square max-w-full shrink-0", className)}
      style={{ width: size }}
    >
      <svg
        viewBox="0 0 100 100"
        className="block size-full overflow-visible"
        {...(summary.length && !loading
          ? { role: "img", "aria-label": summary.join(", ") }
          : { "aria-hidden": true })}
      >
        {drawn.map(({ slice, length, offset }) => (
          <circle
            key={offset}
            {...ring}
            stroke={slice.color}
            strokeWidth={slice.small ? strokeWidth / 2 : strokeWidth}
            strokeLinecap="round"
            strokeDasharray={`${length} ${circumference - length}`}
            strokeDashoffset={offset}
            transform="rotate(-90 50 50)"
            pointerEvents="stroke"
            onMouseEnter={({ clientX, clientY }) => setPointed({ slice, x: clientX, y: clientY })}
            onMouseLeave={() => setPointed(undefined)}
          />
        ))}
        {(loading || !drawn.length) && (
          <circle {...ring} stroke={emptyColor} strokeWidth={strokeWidth} />
        )}
      </svg>
      <div className="pointer-events-none absolute inset-[15%] flex flex-col items-center justify-center text-center">
        {loading ? (
          <>
            <Skeleton className="mb-1 block h-3.5 w-8 rounded" />
            <Skeleton className="block h-4 w-14 rounded" />
          </>
        ) : (
          <>
            {label && (
              <Text type="note" className="text-neutral-medium">
                {label}
              </Text>
            )}
            {legend && (
              <Text type={size > 300 ? "heading-2" : "subtitle"} as="p" bold>
                {isLegendMoney ? formatMoney(Number.parseInt(legend, 10)) : legend}
              </Text>
            )}
          </>
        )}
      </div>
      {pointed && !loading && (
        <CircleGraphTooltip
          name={pointed.slice.name}
          share={shareText(pointed.slice)}
          value={valueOf(pointed.slice)}
          x={pointed.x}
          y={pointed.y}
        />
      )}
    </div>
  );
};
