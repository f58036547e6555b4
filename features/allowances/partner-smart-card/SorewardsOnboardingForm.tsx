import { useTranslation } from "react-i18next";
import { showApiError } from "../../../core/errors/showApiError";
import { FormField } from "../../../ui/forms/FormField";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { Form } from "../../../ui/forms/Form";
import { Checkbox } from "../../../ui/forms/inputs/Checkbox";
import { InputDate } from "../../../ui/forms/inputs/dates/InputDate";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { SubmitButton } from "../../../ui/forms/SubmitButton";
import { TextField } from "../../../ui/forms/TextField";
import { useSchemaForm } from "../../../ui/forms/useSchemaForm";
import { birthdateDateBounds } from "../../account/personal-data/birthdateBounds";
import { CountrySelect } from "./CountrySelect";
import { toSorewardsUser } from "./onboardingValues";
import { useSorewardsOnboardingFormSubmitMutation } from "./PartnerSmartCard.generated";
import { PhoneNumberInput } from "./PhoneNumberInput";
import {
  sorewardsOnboardingSchema,
  type SorewardsOnboardingInput,
  type SorewardsOnboardingValues,
} from "./sorewardsOnboardingSchema";
import { TermsLabel } from "./TermsLabel";

interface SorewardsOnboardingFormProps {
  userId: string;
  defaultValues?: Partial<SorewardsOnboardingInput>;
  /** Called within the press that sends the form, with what tells whether it was taken. */
  onSending?: ((sent: Promise<unknown>) => void) | undefined;
  onValid?: () => void;
}

export const SorewardsOnboardingForm = ({
  userId,
  defaultValues,
  onSending,
  onValid,
}: SorewardsOnboardingFormProps) => {
  const { t } = useTranslation(["sorewards", "forms"]);
  const [create] = useSorewardsOnboardingFormSubmitMutation();
  const form = useSchemaForm({
    validationSchema: sorewardsOnboardingSchema(t),
    defaultValues: {
      civility: "",
      email: "",
      firstName: "",
      lastName: "",
      address1: "",
      zip: "",
      city: "",
      country: "FR",
      mobilePhoneNumber: "",
      birthDate: "",
      tos: null,
      ...defaultValues,
    },
  });

  const send = async (values: SorewardsOnboardingValues) => {
    const sent = create({ variables: { userId, input: toSorewardsUser(values) } });
    onSending?.(sent);
    try {
      await sent;
    } catch (error) {
      showApiError(error);
      return;
    }
    onValid?.();
  };

  const label = (field: "address1" | "city" | "country" | "zip") => ({
    name: field,
    label: t(`sorewards:onboardingForm.fields.${field}.label`),
    required: true,
  });
  const wide = "col-span-2";
  return (
    <Form form={form} onValid={send} className="grid grid-cols-2 gap-x-4 gap-y-5">
      <HeldFields className="contents">
        <FormField name="civility" label={t("forms:fields.civility.label")} className={wide}>
          <NativeSelect
            options={["male", "female"].map((value) => ({
              value,
              label: t(`forms:fields.civility.options.${value}`),
            }))}
            placeholder=""
            autoComplete="honorific-prefix"
          />
        </FormField>
        <FormField name="email" label={t("forms:fields.email.label")} className={wide}>
          <TextField type="email" disabled />
        </FormField>
        <FormField name="firstName" label={t("forms:fields.firstName.label")} required>
          <TextField
            placeholder={t("forms:fields.firstName.placeholder")}
            autoComplete="given-name"
          />
        </FormField>
        <FormField name="lastName" label={t("forms:fields.lastName.label")} required>
          <TextField
            placeholder={t("forms:fields.lastName.placeholder")}
            autoComplete="family-name"
          />
        </FormField>
        <FormField {...label("address1")} className={wide}>
          <TextField autoComplete="billing address-line1" />
        </FormField>
        <FormField {...label("zip")}>
          <TextField autoComplete="billing postal-code" />
        </FormField>
        <FormField {...label("city")}>
          <TextField autoComplete="billing address-level2" />
        </FormField>
        <FormField {...label("country")} className={wide}>
          <CountrySelect />
        </FormField>
        <FormField
          name="mobilePhoneNumber"
          label={t("forms:fields.phoneNumberMobile.label")}
          required
          className={wide}
        >
          <PhoneNumberInput
            placeholder={t("forms:fields.phoneNumberMobile.placeholder")}
            autoComplete="tel"
          />
        </FormField>
        <FormField
          name="birthDate"
          label={t("forms:fields.birthDate.label")}
          required
          className={wide}
        >
          <InputDate
            name="birthDate"
            autoComplete="bday"
            closesOnSelect
            dayPickerProps={{ minDate: birthdateDateBounds.min, maxDate: birthdateDateBounds.max }}
          />
        </FormField>
        <FormField name="tos" className={wide}>
          <Checkbox label={<TermsLabel />} />
        </FormField>
      </HeldFields>
      <SubmitButton fluid className={wide}>
        {t("sorewards:onboardingForm.submit")}
      </SubmitButton>
    </Form>
  );
};
