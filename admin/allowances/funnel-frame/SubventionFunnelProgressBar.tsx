/**
 * Draws progress as a filled bar whose width and text both come from the current step and the
 * total.
 */
interface SubventionFunnelProgressBarProps {
  currentStep: number;
  totalSteps: number;
  "aria-labelledby"?: string;
}

/**
 * Step 3 of 6 fills 50% and reads 3/6; at 0 the text is left out, though the fill keeps its least
 * width. totalSteps must be above 0, as it divides.
 */
export const SubventionFunnelProgressBar = ({
  currentStep,
  totalSteps,
  ...label
}: SubventionFunnelProgressBarProps) => (
  <div
    role="progressbar"
    aria-valuemin={0}
    aria-valuemax={totalSteps}
    aria-valuenow={currentStep}
    aria-valuetext={`${currentStep}/${totalSteps}`}
    className="h-7 w-52 max-w-full overflow-hidden rounded-full bg-neutral-lighter"
    {...label}
  >
    <div
      className="flex h-full min-w-10 items-center justify-center rounded-full bg-primary text-caption font-semibold text-on-primary transition-[width] duration-500 motion-reduce:transition-none"
      style={{ width: `${(currentStep / totalSteps) * 100}%` }}
    >
      {currentStep >= 1 && `${currentStep}/${totalSteps}`}
    </div>
  </div>
);
