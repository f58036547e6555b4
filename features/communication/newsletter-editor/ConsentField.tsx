import { useFormContext } from "react-hook-form";
import { useTranslation } from "react-i18next";
import type { BoundProps, ValueControl } from "../../../ui/forms/binding";
import { ChoiceList } from "../../../ui/forms/inputs/ChoiceList";
import type { ConsentEnforcement, newsletterConsentFilters } from "./newsletterConsentFilters";
import type { NewsletterFormValues } from "./newsletterFormSchema";

interface ConsentFieldProps extends ValueControl<ConsentEnforcement>, Partial<BoundProps> {
  consentFilters: ReturnType<typeof newsletterConsentFilters>;
}

/** The choice is kept in the audience: its filter follows at once. */
export const ConsentField = ({ consentFilters, onChange, ...props }: ConsentFieldProps) => {
  const { t } = useTranslation("communication", {
    keyPrefix: "forms.newsletterForm.fields.consentEnforcement.options",
  });
  const { getValues, setValue } = useFormContext<NewsletterFormValues>();
  return (
    <ChoiceList<ConsentEnforcement>
      {...props}
      items={[
        { value: "consentedUsers", label: t("consentedUsers") },
        { value: "allUsers", label: t("allUsers") },
      ]}
      onChange={(choice) => {
        if (!choice) return;
        setValue("cohort", {
          ...getValues("cohort"),
          additionalFilters: consentFilters[choice],
        });
        onChange?.(choice);
      }}
    />
  );
};
ConsentField.bindsValue = true as const;
