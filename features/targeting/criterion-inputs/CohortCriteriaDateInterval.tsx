import { useId } from "react";
import { useTranslation } from "react-i18next";
import { endOfDay, isValidDate } from "../../../core/dates/dates";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
import type { ProofFileValue } from "../audience/cohortUserValue";
import { cohortCriteriaDateIntervalSchema } from "./cohortCriteriaDateIntervalSchema";
import { RuleMessages } from "./RuleMessages";
import { ruleErrors } from "./ruleErrors";

const rule = cohortCriteriaDateIntervalSchema();

export const dateOf = (text: string | null | undefined): Date | null =>
  text ? new Date(text) : null;

interface CohortCriteriaDateIntervalProps {
  value: ProofFileValue | null | undefined;
  onChange: (value: ProofFileValue) => void;
}

/** A first and a last day, either of which may be left open. */
export const CohortCriteriaDateInterval = ({
  value,
  onChange,
}: CohortCriteriaDateIntervalProps) => {
  const { t } = useTranslation("cohort", { keyPrefix: "components.cohortCriteriaDateInterval" });
  const id = useId();
  const errors = ruleErrors(rule, value);
  const change = (bound: "startsAt" | "endsAt", day: Date | null) => {
    // A half-typed day never changes who is meant.
    if (day && !isValidDate(day)) return;
    // The last day counts whole.
    const moment = day && bound === "endsAt" ? endOfDay(day) : day;
    onChange({ ...value, [bound]: moment?.toISOString() });
  };
  return (
    <div className="grid gap-3 sm:grid-cols-2">
      {(["startsAt", "endsAt"] as const).map((bound) => (
        <div key={bound} className="min-w-0">
          <label htmlFor={`${id}-${bound}`} className="mb-1 block text-caption font-semibold">
            {t(bound)}
            {"\u00A0:\u00A0"}
          </label>
          <DatePicker
            id={`${id}-${bound}`}
            value={dateOf(value?.[bound])}
            onChange={(day) => change(bound, day)}
            {...(errors[bound] && { status: "error" as const })}
          />
          <RuleMessages messages={errors[bound]} />
        </div>
      ))}
    </div>
  );
};
