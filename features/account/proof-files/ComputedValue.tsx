/*
 * Shows a number that is worked out from other values of the proof form, updated as the person
 * types. It watches the values of one kind of proof, has `computeFields` calculate the field and
 * formats the result for the language.
 */
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { numberFormat } from "../../../core/money/numberFormat";
import { computeFields } from "../../../core/values/computedFields";
import { TextField } from "../../../ui/forms/TextField";
import type { CompanyUserProofFragment } from "./ProofFiles.generated";

interface ComputedValueProps {
  field: CompanyUserProofFragment["fields"][number];
  /**
   * The key under which the form keeps the values of this kind of proof.
   */
  kindId: string;
  id: string;
}

/** What a field comes to by others of the form; it can't be typed. */
export const ComputedValue = ({ field, kindId, id }: ComputedValueProps) => {
  const { language } = useTranslation().i18n;
  // No `control` is passed, so this has to be rendered inside the form's provider.
  const values: unknown = useWatch({ name: kindId });
  // `Object` turns undefined or null into an empty object, for a kind that has no values yet.
  const result = computeFields([field], Object(values))[field.name];
  const text =
    result === undefined ? "" : numberFormat(language, { maximumFractionDigits: 2 }).format(result);
  // The text is empty while there is no result, but a result of 0 is shown, as the test is for
  // undefined.
  return <TextField id={id} readOnly disabled value={text} />;
};
