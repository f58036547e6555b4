/*
 * Edits a numeric range through two fields and a confirm button, without keeping a copy: each
 * change goes up through onChange and comes back as value. On each render ruleErrors runs the
 * schema over that value, and the result decides both which messages appear and whether submit may
 * call onSubmit. Enter in either field and a click on the button take the same path through
 * submit.
 */
import { useId, type KeyboardEvent } from "react";
import { useTranslation } from "react-i18next";
import type { ZodMiniType } from "zod/mini";
import { IconButton } from "../../../ui/controls/IconButton";
import { LoneNumberInput } from "../../../ui/forms/inputs/LoneNumberInput";
import type { NumberRange } from "../audience/cohortUserValue";
import { RuleMessages } from "./RuleMessages";
import { ruleErrors } from "./ruleErrors";

export interface RangeProps<Value extends NumberRange = NumberRange> {
  value: Value | null | undefined;
  onChange: (value: Value) => void;
  min?: { label?: string };
  max?: { label?: string };
  unit?: "months";
  disabled?: boolean;
  validationSchema?: ZodMiniType;
  /** The person has done, and the range passes its rule. */
  onSubmit?: (() => void) | undefined;
}

interface RangeInputsProps<Value extends NumberRange> extends RangeProps<Value> {
  /**
   * Optional in RangeProps but required here, because ruleErrors runs it on every render.
   */
  validationSchema: ZodMiniType;
  isFloat?: boolean;
}

/** A lower and an upper bound side by side, with what is wrong under each. */
export const RangeInputs = <Value extends NumberRange>({
  value,
  onChange,
  min,
  max,
  disabled = false,
  validationSchema,
  onSubmit,
  isFloat = false,
  unit,
}: RangeInputsProps<Value>) => {
  const { t } = useTranslation("cohort");
  // Prefix for the ids that tie a label and its messages to their field; it keeps several ranges
  // on one page apart.
  const id = useId();
  const errors = ruleErrors(validationSchema, value);
  // A message under any key holds back onSubmit, including one filed under "" that neither field
  // shows.
  const submit = () => {
    if (!Object.keys(errors).length) onSubmit?.();
  };
  const submitByEnter = (event: KeyboardEvent) => {
    if (event.key !== "Enter") return;
    // The form around an audience is not sent from here.
    event.preventDefault();
    submit();
  };

  // Renders one bound. For NaN the schema's message is withheld, yet it stays in errors, so submit
  // remains blocked if the schema refuses NaN. A change spreads the old value first and so keeps
  // the other bound; a null value spreads to nothing, leaving just the bound that was typed.
  const input = (bound: "gte" | "lte", label: string) => {
    // The field itself tells of a text that is no number.
    const messages = Number.isNaN(value?.[bound]) ? undefined : errors[bound];
    return (
      <div className="min-w-0 flex-1">
        <label htmlFor={`${id}-${bound}`} className="mb-1 block text-caption font-semibold">
          {label}
        </label>
        <LoneNumberInput
          id={`${id}-${bound}`}
          isFloat={isFloat}
          unit={unit}
          {...(isFloat && { step: 0.01 })}
          disabled={disabled}
          value={value?.[bound] ?? null}
          status={messages ? "error" : undefined}
          aria-describedby={messages && `${id}-${bound}-messages`}
          onKeyDown={submitByEnter}
          onChange={(number) => onChange({ ...value, [bound]: number } as Value)}
        />
        <RuleMessages id={`${id}-${bound}-messages`} messages={messages} />
      </div>
    );
  };

  // Both labels fall back to the integer texts, even when isFloat is set.
  const texts = "components.cohortCriteriaIntegerRange.fields";
  return (
    <div className="flex items-start gap-2">
      {input("gte", min?.label ?? t(`${texts}.min.label`))}
      {input("lte", max?.label ?? t(`${texts}.max.label`))}
      <IconButton
        icon="CheckOutline"
        label={t("components.cohortCriteriaConfirm")}
        variant="plain"
        color="primary"
        disabled={disabled}
        onClick={submit}
        className="mt-6 shrink-0"
      />
    </div>
  );
};
