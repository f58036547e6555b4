import type { FieldValues, Path, PathValue } from "react-hook-form";
import { isGroup } from "./isGroup";
import type { SchemaForm } from "./useSchemaForm";

const copy = (value: unknown) => (value instanceof Blob ? value : structuredClone(value));
const isSame = (one: unknown, other: unknown) =>
  one === other ||
  (!(one instanceof Blob || other instanceof Blob) &&
    JSON.stringify(one) === JSON.stringify(other));

/** Of an address, only the typed members: somebody else may have changed the others, which are saved. */
const layTyped = (value: unknown, held: unknown, saved: unknown) =>
  isGroup(value) && isGroup(held) && isGroup(saved)
    ? Object.fromEntries(
        Object.entries(value).map(([name, member]) => [
          name,
          isSame(member, held[name]) ? saved[name] : member,
        ]),
      )
    : copy(value);

/**
 * For a form that stays after it was saved. Called when saving begins; what it gives takes the saved
 * values as the form's new start: those of the beginning, when none are given. What was typed in
 * between stays, and still counts as changed; it tells whether there is any.
 */
export const holdValues = <Input extends FieldValues, Context, Output>(
  form: SchemaForm<Input, Context, Output>,
) => {
  const held = new Map(
    Object.entries(form.getValues()).map(([name, value]) => [name, copy(value)]),
  );
  return (saved = Object.fromEntries(held) as Input): boolean => {
    const typed = Object.entries(form.getValues())
      .filter(([name, value]) => !isSame(value, held.get(name)))
      // The reset writes into the records that the form holds now.
      .map(([name, value]) => [name, layTyped(value, held.get(name), saved[name])] as const);
    // The values before their start: where the text stays the same, so does the caret.
    form.reset({ ...saved, ...Object.fromEntries(typed) });
    form.reset(saved, { keepValues: true });
    for (const [name, value] of typed)
      form.setValue(name as Path<Input>, value as PathValue<Input, Path<Input>>, {
        shouldDirty: true,
      });
    return typed.length > 0;
  };
};
