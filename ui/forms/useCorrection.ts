import { useEffect, useRef } from "react";
import { useFormState, type FieldValues } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { unlessGone } from "../../core/errors/graphqlErrors";
import { toast } from "../../core/notices/toasts";
import { isSame } from "../../core/values/isSame";
import { layChanges, type Memory, type ValueKind } from "./layChanges";
import { tellGone } from "./tellGone";
import type { SchemaForm } from "./useSchemaForm";

const elementOf = (id: string) => document.querySelector(`[id="${id}"], [id$="-${id}"]`);

const labelOf = (path: string) =>
  elementOf(`${path}-label`)?.firstChild?.textContent ??
  elementOf(path)?.getAttribute("aria-label");

/**
 * For saving a correction of a stored record, which is sent whole and must undo nobody else's. Gives the
 * record as it is at this moment with what was changed in the form. Where somebody else has changed the
 * same, the person hears of it and there is nothing to send; saving once more keeps what they typed.
 */
export const useCorrection = <
  Input extends FieldValues,
  Context,
  Output extends object,
  Stored extends object,
>(
  form: SchemaForm<Input, Context, Output>,
  /**
   * Reads the record anew, as the form holds it; it may give more of it. What it leaves out is taken as
   * it was typed. One that is new has none.
   */
  read: (() => Promise<Stored | null | undefined>) | undefined,
  kinds?: { [Name in keyof Output]?: ValueKind<NonNullable<Output[Name]>> },
) => {
  const { t } = useTranslation("forms", { useSuspense: false });
  const { defaultValues } = useFormState({ control: form.control });
  const memory = useRef<Memory>({ before: {}, known: new Map(), told: new Set() });
  useEffect(() => {
    const { before, known } = memory.current;
    // The record may be read anew while something of it is being changed: that began with the old.
    for (const [name, value] of Object.entries(defaultValues ?? {})) {
      if (name in before && !isSame(form.getValues()[name], value)) continue;
      before[name] = value;
      // Of what was stored before that, all is news again: somebody else may put it back.
      for (const [at, own] of known) if (at.split(".")[0] === name) known.set(at, own.slice(-1));
    }
  }, [defaultValues, form]);

  return async (
    written: Output,
    changed: Partial<Output>,
  ): Promise<(Output & Partial<Stored>) | undefined> => {
    if (!read) return written;
    const now = await unlessGone(read());
    if (!now) {
      tellGone();
      return undefined;
    }
    const { values, overtaken } = layChanges({
      written: written as FieldValues,
      changed: Object.fromEntries(Object.entries(changed).filter(([name]) => name in now)),
      now: now as FieldValues,
      ...memory.current,
      kinds: kinds as Partial<Record<string, ValueKind<unknown>>> | undefined,
    });
    const { told } = memory.current;
    if (!overtaken.length) {
      told.clear();
      return { ...written, ...values };
    }
    for (const at of overtaken) told.add(at);
    const names = overtaken.map(labelOf).filter(Boolean).join(", ");
    toast.error(t("overtaken", { ...(names && { context: "fields" }), names }));
    return undefined;
  };
};
