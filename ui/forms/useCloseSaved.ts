import type { FieldValues } from "react-hook-form";
import { useIsShown } from "../../core/timing/useIsShown";
import { useHoldTyped } from "./useHoldTyped";
import type { SchemaForm } from "./useSchemaForm";

/** For a form in a dialog, which closes once all is saved, unless more was typed meanwhile. */
export const useCloseSaved = <Input extends FieldValues, Context, Output>(
  form: SchemaForm<Input, Context, Output>,
  onClose: () => void,
) => {
  const isShown = useIsShown();
  const holdTyped = useHoldTyped(form);
  /** A `save` that gives false, or fails, keeps the dialog open. */
  return async (save: () => Promise<unknown>) => {
    const keepTyped = holdTyped();
    // Who has closed the dialog meanwhile may be writing in the next one.
    if ((await save()) !== false && isShown() && !keepTyped()) onClose();
  };
};
