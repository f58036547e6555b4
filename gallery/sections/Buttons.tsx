/*
 * Lays out the button in its variants, colours, sizes, states and icon placements, followed by the
 * loader. One row component draws the four ordinary colours, and the sections reuse it with the
 * props that they want to compare. The inverse colour is kept out of that row and gets its own
 * dark panel.
 */
import { Button, type ButtonProps } from "../../ui/controls/Button";
import { Loader } from "../../ui/controls/Loader";
import { Specimen } from "../Specimen";

const colors = ["primary", "neutral", "danger", "black"] as const;
const variants = ["plain", "stroke", "ghost"] as const;

/**
 * The props are spread after color, so a color passed here would repaint the four buttons and
 * leave their labels unchanged. The label is written as a child and wins over children in the
 * props.
 */
const Row = (props: ButtonProps) => (
  <>
    {colors.map((color) => (
      <Button key={color} color={color} {...props}>
        {color}
      </Button>
    ))}
  </>
);

const Buttons = () => (
  <>
    {variants.map((variant) => (
      <Specimen key={variant} title={variant}>
        <Row variant={variant} />
        <Row variant={variant} size="small" />
      </Specimen>
    ))}
    <Specimen title="disabled and loading">
      <Row disabled />
      <Row loading />
      <Button variant="stroke" loading>
        stroke
      </Button>
    </Specimen>
    <Specimen title="icons">
      <Button iconLeft="gift">Gift</Button>
      <Button iconRight="gift" variant="stroke">
        Gift
      </Button>
      <Button iconOnly="gift" aria-label="Gift" />
      <Button iconOnly="gift" size="small" variant="ghost" color="neutral" aria-label="Gift" />
    </Specimen>
    <div className="flex flex-wrap gap-3 rounded-xl bg-neutral-darkest p-6">
      {variants.map((variant) => (
        <Button key={variant} color="inverse" variant={variant}>
          {variant}
        </Button>
      ))}
      <Loader type="light" />
    </div>
    <Specimen title="loader">
      <Loader size="small" />
      <Loader size="medium" />
      <Loader />
    </Specimen>
  </>
);

export default Buttons;
