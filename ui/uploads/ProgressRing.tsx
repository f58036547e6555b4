/** How far a picture's upload is, from 0 to 1, over the picture that it replaces. */
export const ProgressRing = ({ value }: { value: number }) => (
  <span className="absolute inset-0 grid place-items-center">
    <svg
      viewBox="0 0 40 40"
      className="size-10 -rotate-90 rounded-full bg-white/90 shadow-md"
      fill="none"
      strokeWidth="4"
      strokeLinecap="round"
      aria-hidden
    >
      <circle cx="20" cy="20" r="13" className="stroke-neutral-lighter" />
      <circle
        cx="20"
        cy="20"
        r="13"
        pathLength="1"
        // A little from the start, so that one sees that it has begun.
        strokeDasharray={`${Math.max(value, 0.08)} 1`}
        className="stroke-primary transition-[stroke-dasharray]"
      />
    </svg>
  </span>
);
