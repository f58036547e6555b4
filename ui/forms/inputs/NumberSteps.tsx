import { KitIcon } from "../../icons/KitIcon";

/** For the mouse only: the arrow keys do the same. */
export const NumberSteps = ({ onStep }: { onStep: (direction: -1 | 1) => void }) => (
  <span aria-hidden className="number-steps">
    {([1, -1] as const).map((direction) => (
      <button
        key={direction}
        type="button"
        tabIndex={-1}
        // The field keeps the focus, or gets it from the frame's own press.
        onMouseDown={(event) => event.preventDefault()}
        onClick={() => onStep(direction)}
      >
        <KitIcon name={direction === 1 ? "ChevronUpOutline" : "ChevronDownOutline"} size={12} />
      </button>
    ))}
  </span>
);
