import { useId } from "react";
import { useTranslation } from "react-i18next";
import { endOfDay, isValidDate } from "../../../core/dates/dates";
import { LoneDatePicker } from "../../../ui/forms/inputs/dates/LoneDatePicker";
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
    // The last day counts whole.
    const moment = day && bound === "endsAt" ? endOfDay(day) : day;
    // Text that is no day is held as "Invalid Date", and so refused.
    const text = isValidDate(day) ? moment?.toISOString() : day?.toString();
    onChange({ ...value, [bound]: text });
  };
  return (
    <div className="grid gap-3 sm:grid-cols-2">
      {(["startsAt", "endsAt"] as const).map((bound) => {
        const day = dateOf(value?.[bound]);
        // The field itself tells of a text that is no day.
        const messages = isValidDate(day) ? errors[bound] : undefined;
        return (
          <div key={bound} className="min-w-0">
            <label htmlFor={`${id}-${bound}`} className="mb-1 block text-caption font-semibold">
              {t(bound)}
              {"\u00A0:\u00A0"}
            </label>
            <LoneDatePicker
              id={`${id}-${bound}`}
              value={day}
              onChange={(changed) => change(bound, changed)}
              status={messages && "error"}
            />
            <RuleMessages messages={messages} />
          </div>
        );
      })}
    </div>
  );
};
