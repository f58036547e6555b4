/*
 * Asks whether the list of grantees is closed now and, if it is not, from which day nobody joins
 * any more. Both answers live in the surrounding form, as the boolean `frozen` and the date
 * `frozenAt`, so the parts shown here hold no answer of their own. FrozenChoice translates between
 * the boolean and the strings of a ChoiceList, while FrozenField watches the boolean to decide
 * whether the day is asked for.
 */
import { useId, useState } from "react";
import { useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { startOfDay } from "../../../core/dates/dates";
import type { GroupControl } from "../../../ui/forms/binding";
import { FormField } from "../../../ui/forms/FormField";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import { DatePicker } from "../../../ui/forms/inputs/dates/DatePicker";
import { Text } from "../../../ui/text/Text";
import type { SubventionGranteesFormValues } from "./subventionGranteesSchema";

/**
 * Three states have to survive the translation: undefined becomes null, so that neither item is
 * picked before an answer, true becomes "yes" and false becomes "no". On the way back "yes" gives
 * true and the other item gives false.
 */
const FrozenChoice = ({ value, onChange, ...props }: GroupControl<boolean>) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionGranteesStep" });
  return (
    <ChoiceList
      {...props}
      value={value === undefined ? null : value ? "yes" : "no"}
      onChange={(choice) => onChange?.(choice === "yes")}
      items={[
        { value: "yes", label: t("granteesFrozen.yes") },
        { value: "no", label: t("granteesFrozen.no") },
      ]}
    />
  );
};
FrozenChoice.bindsValue = true as const;

/** Whether those who become eligible later are given the allowance too, and until when. */
export const FrozenField = () => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionGranteesStep" });
  const titleId = useId();
  // Worked out once, when the field is first shown, so that every render hands the picker the same
  // date object as its lower limit.
  const [today] = useState(() => startOfDay(new Date()));
  // Undefined until somebody answers. The strict comparison with false below keeps the day hidden
  // in that case too, where a plain negation would show it too early.
  const frozen = useWatch<SubventionGranteesFormValues, "frozen">({ name: "frozen" });
  return (
    <div className="flex flex-col gap-5">
      <FormField name="frozen" label={t("granteesFrozen.label")}>
        <FrozenChoice />
      </FormField>
      {frozen === false && (
        <div role="group" aria-labelledby={titleId} className="flex flex-col gap-2">
          <Text semibold id={titleId}>
            {t("granteesFrozenAt.label")}
          </Text>
          <FormField
            name="frozenAt"
            label={<span className="font-normal">{t("granteesFrozenAt.inputLabel")}</span>}
            className="flex flex-wrap items-center gap-x-4 *:mb-0"
          >
            <DatePicker minDate={today} className="w-48" />
          </FormField>
        </div>
      )}
    </div>
  );
};
