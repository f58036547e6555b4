/*
 * Puts a label above a TextInput and ties the two by id, so that a click on the label focuses the
 * input.
 */
import { useId, type ReactNode } from "react";
import { TextInput, type TextInputProps } from "../TextInput";

interface InputGroupProps extends TextInputProps {
  label: ReactNode;
  /** Stands at the far right of the label. */
  appendToLabel?: ReactNode;
}

export const InputGroup = ({ label, appendToLabel, id, ...props }: InputGroupProps) => {
  // Used only when no `id` is passed; the hook itself has to run on each render.
  const ownId = useId();
  return (
    <div className="flex w-full flex-col gap-1.5">
      <div className="flex items-baseline justify-between gap-3 text-body font-semibold text-neutral-darkest">
        <label htmlFor={id ?? ownId}>{label}</label>
        {appendToLabel}
      </div>
      <TextInput id={id ?? ownId} {...props} />
    </div>
  );
};
