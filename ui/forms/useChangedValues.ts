import { useRef } from "react";
import { useFormState, type FieldValues } from "react-hook-form";
import { joinFlags, pickDirtyValues } from "./pickDirtyValues";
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
  const tried = useRef<{ from?: unknown; flags?: unknown }>({});

  return (values: Output): Partial<Output> => {
    const { from, flags } = tried.current;
    const joined = from === defaultValues ? joinFlags(flags, dirtyFields) : dirtyFields;
    tried.current = { from: defaultValues, flags: structuredClone(joined) };
    return pickDirtyValues(joined, values) as Partial<Output>;
  };
};
