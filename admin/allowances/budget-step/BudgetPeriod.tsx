/*
 * Shows the two date pickers of the step and keeps their earliest days in line with the schema.
 * The chosen start is watched in the surrounding form and moves the earliest end along.
 */
import { useState } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { addDays, isValidDate, startOfDay } from "../../../core/dates/dates";
import { FormField } from "../../../ui/forms/FormField";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { SubventionBudgetFormValues } from "./subventionBudgetSchema";

/** From when until when an allowance can be spent. */
export const BudgetPeriod = () => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionBudgetStep" });
  // No control is passed, so this has to be rendered inside the provider of the form.
  const startsAt = useWatch<SubventionBudgetFormValues, "startsAt">({ name: "startsAt" });
  // A day begins at midnight: the sixth from now would already be too early.
  const [firstStart] = useState(() => addDays(startOfDay(new Date()), 7));
  // The end can be picked from the day after the start: a start on the 10th allows the 11th. Until
  // there is a valid start, the first possible start takes its place.
  return (
    <div className="flex flex-col gap-4">
      <Text type="heading-4" as="h3">
        {t("validity.label")}
      </Text>
      <div className="grid gap-4 sm:grid-cols-2">
        <FormField name="startsAt" label={t("startsAt.label")}>
          <DatePicker minDate={firstStart} />
        </FormField>
        <FormField name="endsAt" label={t("endsAt.label")} deps={["startsAt"]}>
          <DatePicker
            minDate={addDays(startsAt && isValidDate(startsAt) ? startsAt : firstStart, 1)}
          />
        </FormField>
      </div>
      <Text type="caption" className="text-neutral-medium">
        <Translation
          i18nKey="translation:SubventionBudgetStep.infos"
          components={{ 1: <strong /> }}
        />
      </Text>
    </div>
  );
};
