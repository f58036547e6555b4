import { useRef } from "react";
import { useFormState, type FieldValues, type Path } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { toast } from "../../core/notices/toasts";
import { isSameText } from "./isSameText";
import type { SchemaForm } from "./useSchemaForm";

/**
 * For a long text that several people may be changing. Tells whether somebody else has stored another
 * one since the form began with it: the person hears of that, and replaces it by saving once more.
 */
export const useOvertakenText = <Input extends FieldValues, Context, Output extends object>(
  form: SchemaForm<Input, Context, Output>,
  name: Path<Input> & keyof Output,
  /** Reads the stored text; a record that is new, or gone, has none. */
  read: (() => Promise<unknown>) | undefined,
) => {
  const { t } = useTranslation("forms", { useSuspense: false });
  const { defaultValues } = useFormState({ control: form.control });
  // What was told of, and what was sent: that may be stored even though its answer was lost.
  const known = useRef<unknown[]>([]);

  return async (changed: Partial<Output>): Promise<boolean> => {
    if (!read || !(name in changed)) return false;
    const stored = await read();
    const isOvertaken =
      stored != null &&
      JSON.stringify(stored) !== JSON.stringify(defaultValues?.[name]) &&
      !known.current.some((text) => isSameText(text, stored));
    known.current.push(isOvertaken ? stored : changed[name]);
    if (isOvertaken) toast.error(t("textOvertaken"));
    return isOvertaken;
  };
};
