interface ProvisionGaugeProps {
  /** From 0 to 100. */
  percent: number;
  color: string;
}

const arc = "M 6 30 A 24 24 0 0 1 54 30";

/** Half a dial with its needle. The number beside it says the same. */
export const ProvisionGauge = ({ percent, color }: ProvisionGaugeProps) => (
  <svg width="60" height="36" viewBox="0 0 60 36" aria-hidden className="shrink-0">
    <path d={arc} fill="none" stroke="#EEEEEE" strokeWidth="9" />
    <path
      d={arc}
      fill="none"
      stroke={color}
      strokeWidth="9"
      pathLength="100"
      strokeDasharray={`${percent} 100`}
    />
    <g
      transform={`rotate(${percent * 1.8} 30 30)`}
      className="text-neutral-darkest"
      fill="currentColor"
    >
      <path d="M 30 27.5 L 12 30 L 30 32.5 Z" />
      <circle cx="30" cy="30" r="3.5" />
    </g>
  </svg>
);
