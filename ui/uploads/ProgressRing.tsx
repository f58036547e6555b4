import { RadialProgress } from "../controls/RadialProgress";

/** How far a picture's upload is, from 0 to 1, over the picture that it replaces. */
export const ProgressRing = ({ value }: { value: number }) => (
  <span className="absolute inset-0 grid place-items-center">
    {/* A little from the start, so that one sees that it has begun. */}
    <RadialProgress value={Math.max(value * 100, 8)} className="bg-white/90 shadow-md" />
  </span>
);
