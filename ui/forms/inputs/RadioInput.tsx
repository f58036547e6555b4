import { useId, type ComponentProps, type ReactNode } from "react";
import { cn } from "../../cn";
import "./choices.css";

interface RadioInputProps extends Omit<ComponentProps<"input">, "type"> {
  label?: ReactNode;
}

/** A radio button; `className` goes to its drawn mark. */
export const RadioInput = ({ id, label, className, ...props }: RadioInputProps) => {
  const ownId = useId();
  return (
    <label htmlFor={id ?? ownId} className="input-radio-container">
      <input id={id ?? ownId} {...props} type="radio" />
      <span className="input-radio-label">{label}</span>
      <span className={cn("input-radio-checkmark", className)} />
    </label>
  );
};
