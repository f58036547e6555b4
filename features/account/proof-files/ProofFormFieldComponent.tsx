/*
 * Turns one field of a proof's configuration into the matching form control. Computed fields get a
 * label and a read-only value outside the form's own field handling; the others are wrapped in a
 * `FormField` whose name places the value under its kind of proof. That nesting keeps the values
 * of different kinds apart when the person switches between them.
 */
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { isComputedField } from "../../../core/values/computedFields";
import { FormField } from "../../../ui/forms/FormField";
import { InputDate } from "../../../ui/forms/inputs/dates/InputDate";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { TextArea } from "../../../ui/forms/inputs/TextArea";
import { TextField } from "../../../ui/forms/TextField";
import { ComputedValue } from "./ComputedValue";
import { EuroInput } from "../../../ui/forms/inputs/EuroInput";
import type { CompanyUserProofFragment } from "./ProofFiles.generated";
import { useProofTexts } from "./useProofTexts";

interface ProofFormFieldComponentProps {
  field: CompanyUserProofFragment["fields"][number];
  /** The kind of proof that the field belongs to. */
  proofId: string;
  disabled: boolean;
}

/** A field that the company wants filled in for one kind of proof. */
export const ProofFormFieldComponent = ({
  field,
  proofId,
  disabled,
}: ProofFormFieldComponentProps) => {
  const { t } = useTranslation("account", { keyPrefix: "components.ProofFormFieldComponent" });
  const { fieldText } = useProofTexts();
  // Ties the label to the computed value, which has no `FormField` to do so. As a hook it has to
  // run before the early returns, even for fields that don't need it.
  const computedId = useId();
  const { type, required, values } = field;
  // The form library reads the dot as nesting: field "income" of kind "tax" is kept as `income`
  // inside the `tax` object, where `ComputedValue` finds it through `kindId`.
  const name = `${proofId}.${field.name}`;

  // Has to come before the other types, or a computed field would end up as an editable text
  // field.
  if (isComputedField(type))
    return (
      <div>
        <label htmlFor={computedId} className="mb-1.5 block text-body font-semibold">
          {fieldText(field.name)}
        </label>
        <ComputedValue field={field} kindId={proofId} id={computedId} />
      </div>
    );
  // With no values there is nothing to choose from, so the field is left out. An empty list isn't
  // null and still gives a select.
  if (type === "ENUM" && !values) return null;

  // Picks the control by type; the label, the "optional" mark and the layout are shared by all of
  // them below.
  const control = () => {
    if (type === "TEXT_AREA")
      return <TextArea disabled={disabled} placeholder={t("comment.placeholder")} />;
    if (type === "NUMBER") return <NumberInput isFloat disabled={disabled} />;
    if (type === "CURRENCY") return <EuroInput disabled={disabled} />;
    // This control is given the field's name itself, the same as on the `FormField` around it.
    if (type === "DATE") return <InputDate name={name} disabled={disabled} closesOnSelect />;
    // A value without a label is shown as the value itself.
    if (type === "ENUM")
      return (
        <NativeSelect
          disabled={disabled}
          placeholder={t("choose")}
          options={(values ?? []).map(({ label, value }) => ({ label: label ?? value, value }))}
        />
      );
    // Any type not handled above is filled in as plain text.
    return <TextField disabled={disabled} />;
  };
  return (
    <FormField
      name={name}
      required={required}
      label={
        <>
          {fieldText(field.name)}
          {!required && <span className="font-normal text-neutral-medium"> ({t("optional")})</span>}
        </>
      }
      {...(type === "TEXT_AREA" && { className: "md:col-span-2" })}
    >
      {control()}
    </FormField>
  );
};
