import { NumberField } from "@base-ui/react/number-field";
import { cn } from "../../cn";
import { Tooltip } from "../../controls/Tooltip";
import { Icon } from "../../icons/Icon";
import type { GroupControl } from "../binding";
import { useFormTexts } from "../useFormTexts";
import "./stepper.css";

interface QuantityStepperProps extends GroupControl<number> {
  min?: number;
  max?: number;
  /** Tells the most beside the number. */
  showsMax?: boolean;
  /** Says why no more can be taken, for instance. */
  incrementTooltip?: string;
}

/** A small whole number between two buttons. */
export const QuantityStepper = ({
  ref,
  value = 0,
  onChange,
  onBlur,
  min = 0,
  max,
  showsMax = false,
  disabled = false,
  incrementTooltip,
  id,
  className,
  ...aria
}: QuantityStepperProps) => {
  const t = useFormTexts();
  return (
    <NumberField.Root
      {...(id && { id })}
      value={value}
      // An emptied field falls back to the least that may be taken.
      onValueChange={(next) => onChange?.(next ?? min)}
      min={min}
      max={max}
      disabled={disabled}
      format={{ maximumFractionDigits: 0 }}
      className={cn("stepper", className)}
    >
      <NumberField.Group className="stepper__group">
        <NumberField.Decrement className="stepper__button" aria-label={t("stepper.decrease")}>
          <Icon name="minus" size="small" />
        </NumberField.Decrement>
        <NumberField.Input ref={ref} className="stepper__input" onBlur={onBlur} {...aria} />
        {showsMax && max !== undefined && <span className="stepper__max">/ {max}</span>}
        <Tooltip label={incrementTooltip} placement="top" disabled={!incrementTooltip}>
          <NumberField.Increment className="stepper__button" aria-label={t("stepper.increase")}>
            <Icon name="plus" size="small" />
          </NumberField.Increment>
        </Tooltip>
      </NumberField.Group>
    </NumberField.Root>
  );
};
QuantityStepper.bindsValue = true as const;
