import { useRef } from "react";
import { useFormState, type FieldValues } from "react-hook-form";
import { pickDirtyValues } from "./pickDirtyValues";
import type { SchemaForm } from "./useSchemaForm";

/**
 * Tells which values differ from those that the form began with. What an earlier try held changed
 * counts too, though it was put back: without an answer, nobody knows what was stored.
 */
export const useChangedValues = <Input extends FieldValues, Context, Output>(
  form: SchemaForm<Input, Context, Output>,
) => {
  // The form library keeps only those flags up to date that are read while drawing.
  const { dirtyFields, defaultValues } = useFormState({ control: form.control });
  const tried = useRef<{ from?: unknown; names: Set<string> }>({ names: new Set() });

  return (values: Output): Partial<Output> => {
    const { from, names } = tried.current;
    const changed = {
      ...(pickDirtyValues(dirtyFields, values) as Partial<Output>),
      ...(from === defaultValues &&
        Object.fromEntries(Object.entries(values as object).filter(([name]) => names.has(name)))),
    };
    tried.current = { from: defaultValues, names: new Set(Object.keys(changed)) };
    return changed;
  };
};
