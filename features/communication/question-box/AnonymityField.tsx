/*
 * Puts a toggle for the form's anonymous field in one row with its label and a tooltip that
 * explains it.
 */
import { useTranslation } from "react-i18next";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { FormField } from "../../../ui/forms/FormField";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { KitIcon } from "../../../ui/icons/KitIcon";

/** Whether the question is asked without a name. */
export const AnonymityField = () => {
  const { t } = useTranslation();
  // The label stands outside the FormField and finds its control by the id "anonymous". Renaming
  // the field means changing the label's htmlFor with it, or pressing the text may no longer reach
  // the toggle.
  return (
    <div className="flex items-center gap-3">
      <FormField name="anonymous" className="w-auto">
        <Toggle />
      </FormField>
      <label htmlFor="anonymous" className="font-bold">
        {t("faq.form.anonymity.title")}
      </label>
      <Tooltip id="faq-anonymity" placement="top" label={t("faq.form.anonymity.tooltip")}>
        <span className="grid size-6 place-items-center text-neutral-medium">
          <KitIcon name="InfoCircleOutline" size={16} />
        </span>
      </Tooltip>
    </div>
  );
};
