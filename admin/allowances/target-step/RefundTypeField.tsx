import { useFormContext } from "react-hook-form";
import { useTranslation } from "react-i18next";
import { Alert } from "../../../ui/feedback/Alert";
import type { GroupControl } from "../../../ui/forms/binding";
import { FormField } from "../../../ui/forms/FormField";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import { NumberInput } from "../../../ui/forms/inputs/NumberInput";
import { Translation } from "../../../ui/text/Translation";
import type { RefundType } from "../funnel-state/getReimbursementRefundType";
import type { SubventionTargetValues } from "./subventionTargetSchema";

const types: RefundType[] = ["full", "partial"];
const canChoose = "canChooseCustomReimbursementPercentOfAmount";

/** All of an invoice or a part of it, with the questions that follow from the choice. */
export const RefundTypeField = ({ value, onChange, ...props }: GroupControl<RefundType | null>) => {
  const { t } = useTranslation("translation", { keyPrefix: "SubventionTargetStep" });
  const { getValues, setValue } = useFormContext<SubventionTargetValues>();

  const choose = (type: RefundType | null) => {
    if (type === "partial" && getValues(canChoose) === undefined) setValue(canChoose, true);
    onChange?.(type);
  };

  return (
    <div className="flex w-full flex-col gap-4">
      <ChoiceList
        {...props}
        value={value ?? null}
        onChange={choose}
        className="sm:flex-row sm:*:flex-1"
        items={types.map((type) => ({ value: type, label: t(`refund.type.${type}.label`) }))}
      />
      {value && (
        <div className="flex flex-col gap-5 rounded-xl bg-neutral-lightest p-4 md:p-5">
          <Alert color="primary">
            {t(`refund.type.${value}.info`)}
            <br />
            <Translation
              i18nKey={`translation:SubventionTargetStep.refund.type.${value}.example`}
            />
          </Alert>
          {value === "partial" && (
            <FormField
              name="reimbursementPercentOfAmount"
              label={t("refund.reimbursementPercentOfAmount.label")}
            >
              <NumberInput isFloat />
            </FormField>
          )}
          <FormField
            name="nbReimbursementRequestByUser"
            label={
              <>
                {t("refund.nbReimbursementRequestByUser.label")}{" "}
                <span className="font-normal text-neutral-medium">{t("category.optional")}</span>
              </>
            }
            note={t("refund.nbReimbursementRequestByUser.note")}
          >
            <NumberInput />
          </FormField>
          {value === "partial" && (
            <FormField name={canChoose}>
              <Checkbox label={t(`refund.${canChoose}`)} />
            </FormField>
          )}
        </div>
      )}
    </div>
  );
};
RefundTypeField.bindsValue = true as const;
