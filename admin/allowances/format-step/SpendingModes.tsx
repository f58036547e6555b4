/*
 * Lets an administrator tick where an amount may be spent, with the ticks held in the form's
 * spendingModes list. A click on a box goes through toggle, which writes a new list and validates
 * it, and the watched list then decides which boxes are ticked. What may be ticked comes from
 * elsewhere: the scheme of the allowance in the funnel state, and the company's features. It needs
 * both the form of the step and the funnel state around it.
 */
import { useFormContext, useFormState, useWatch } from "react-hook-form";
import { useTranslation } from "react-i18next";
import type { SubventionSpendingMode } from "../../../core/graphql/types.generated";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { ErrorMessage } from "../../../ui/feedback/ErrorMessage";
import { Text } from "../../../ui/text/Text";
import { SelectionBox } from "../funnel-frame/SelectionBox";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import type { SubventionTypeValues } from "./SubventionTypeStep";

/** Where an amount can be spent. */
export const SpendingModes = () => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionTypeStep.spendingModes" });
  const { features } = useSelectedCompany();
  const { state } = useSubventionFunnelState();
  const { setValue } = useFormContext<SubventionTypeValues>();
  const { errors } = useFormState<SubventionTypeValues>({ name: "spendingModes" });
  const chosen = useWatch<SubventionTypeValues, "spendingModes">({ name: "spendingModes" });

  const allowed = state.subvention?.subventionSchema?.spendingModes;
  // A scheme without a list blocks nothing, while an empty list blocks both modes. With a list of
  // only APP, REIMBURSEMENT is blocked.
  const isBlocked = (mode: SubventionSpendingMode) => Boolean(allowed && !allowed.includes(mode));
  // Starting from APP, ticking REIMBURSEMENT gives APP and REIMBURSEMENT, and a click on APP then
  // leaves REIMBURSEMENT. Unticking the last one gives an empty list, which the step's schema
  // refuses, so the message above the boxes appears.
  const toggle = (mode: SubventionSpendingMode) => () =>
    setValue(
      "spendingModes",
      chosen.includes(mode) ? chosen.filter((other) => other !== mode) : [...chosen, mode],
      { shouldDirty: true, shouldValidate: true },
    );

  return (
    <fieldset className="flex min-w-0 flex-col gap-3">
      <Text as="legend" bold className="mb-2">
        {t("label")}
      </Text>
      {errors.spendingModes?.message && (
        <ErrorMessage hasContainer message={errors.spendingModes.message} />
      )}
      <div className="grid gap-4 lg:grid-cols-2">
        <SelectionBox
          type="checkbox"
          id="inapp"
          name="spendingModes"
          title={t("inApp.label")}
          tooltip={t("inApp.tooltip")}
          selected={chosen.includes("APP")}
          disabled={isBlocked("APP")}
          onClick={toggle("APP")}
        />
        <SelectionBox
          type="checkbox"
          id="reimbursement"
          name="spendingModes"
          title={t("reimbursement.label")}
          tooltip={t("reimbursement.tooltip")}
          selected={chosen.includes("REIMBURSEMENT")}
          disabled={!features.subventionsReimbursement || isBlocked("REIMBURSEMENT")}
          onClick={toggle("REIMBURSEMENT")}
        />
      </div>
    </fieldset>
  );
};
