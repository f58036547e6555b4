import "./donutChart.css";

interface DonutChartValue {
  /** The length of the arc, from 0 to 100. */
  percent: number;
  color?: string;
}

interface DonutChartProps {
  /** Width and height: px, or any length. */
  size: number | string;
  /** Each arc begins at the top, over those before it. */
  values: readonly DonutChartValue[];
  noAnimate?: boolean;
  isDisabled?: boolean;
}

/** With this radius the ring is 100 units long: a dash of so many units is so many percent. */
const ring = "M18 2.0845 a 15.9155 15.9155 0 0 1 0 31.831 a 15.9155 15.9155 0 0 1 0 -31.831";

const line = { d: ring, fill: "none", strokeWidth: 4, strokeLinecap: "round" } as const;

/** A ring of progress. It draws only: what it says must stand beside it as text. */
export const DonutChart = ({
  size,
  values,
  noAnimate = false,
  isDisabled = false,
}: DonutChartProps) => {
  const plain = isDisabled ? "var(--color-neutral-light)" : "rgb(var(--color-primary-DEFAULT))";
  return (
    <svg viewBox="0 0 36 36" width={size} height={size} aria-hidden className="shrink-0">
      <path {...line} stroke="#EBEDF5" strokeDasharray="100 100" />
      {values.map(
        ({ percent, color = plain }, index) =>
          percent > 0 && (
            <path
              key={index}
              {...line}
              stroke={color}
              strokeDasharray={`${percent} 100`}
              className={noAnimate ? undefined : "donut-chart__arc"}
            />
          ),
      )}
    </svg>
  );
};
