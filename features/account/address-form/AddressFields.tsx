/*
 * Renders the street, postcode, city and country fields of one address, billing or shipping as
 * `kind` says. It holds no values itself: the fields are tied by name to the form around them, so
 * that form's values need a `billingAddress` or `shippingAddress` to match.
 */
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { TextField } from "../../../ui/forms/TextField";
import { useCountryOptions } from "../personal-data/usePlaceOptions";

interface AddressFieldsProps {
  kind: "billing" | "shipping";
  disabled: boolean;
}

export const AddressFields = ({ kind, disabled }: AddressFieldsProps) => {
  // Each kind has its own set of texts, so a key used below has to exist in both.
  const { t } = useTranslation("user", {
    keyPrefix: `forms.personnalAddress.fields.${kind}Address`,
  });
  const countries = useCountryOptions();
  const texts = (field: "address1" | "city" | "zip") => ({
    placeholder: t(`${field}.placeholder`),
    disabled,
  });
  // `kind` also leads the autocomplete hints, as in "shipping postal-code", so the browser can
  // keep the two addresses apart when both are on the page.
  return (
    <>
      <FormField
        name={`${kind}Address.address1`}
        label={t("address1.label")}
        required
        className="lg:col-span-2"
      >
        <TextField {...texts("address1")} autoComplete={`${kind} address-line1`} />
      </FormField>
      <FormField name={`${kind}Address.zip`} label={t("zip.label")} required>
        <TextField {...texts("zip")} autoComplete={`${kind} postal-code`} />
      </FormField>
      <FormField name={`${kind}Address.city`} label={t("city.label")} required>
        <TextField {...texts("city")} autoComplete={`${kind} address-level2`} />
      </FormField>
      <FormField name={`${kind}Address.country`} label={t("country.label")} required>
        <NativeSelect
          autoComplete={`${kind} country`}
          options={countries}
          placeholder={t("country.placeholder")}
          disabled={disabled}
        />
      </FormField>
    </>
  );
};
