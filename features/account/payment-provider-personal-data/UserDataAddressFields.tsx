/*
 * Renders the billing address part of the user data form: street line, postal code, city and
 * country. It holds no state of its own. The fields are tied to the surrounding form by name
 * alone, so that form's values must use the same four names. The autocomplete hints carry the
 * "billing" prefix, which lets a browser offer a billing address rather than a delivery one.
 */
import { useTranslation } from "react-i18next";
import { FormField } from "../../../ui/forms/FormField";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { TextField } from "../../../ui/forms/TextField";
import { useCountryOptions } from "../personal-data/usePlaceOptions";

export const UserDataAddressFields = () => {
  const { t } = useTranslation("core", { keyPrefix: "components.UserDataFormModal" });
  const countries = useCountryOptions();
  return (
    <>
      <FormField name="address1" label={t("address1.label")} required>
        <TextField placeholder={t("address1.placeholder")} autoComplete="billing address-line1" />
      </FormField>
      <div className="grid gap-5 md:grid-cols-2">
        <FormField name="zip" label={t("zip.label")} required>
          <TextField placeholder={t("zip.placeholder")} autoComplete="billing postal-code" />
        </FormField>
        <FormField name="city" label={t("city.label")} required>
          <TextField placeholder={t("city.placeholder")} autoComplete="billing address-level2" />
        </FormField>
        <FormField name="country" label={t("country.label")} required>
          <NativeSelect
            autoComplete="billing country"
            options={countries}
            placeholder={t("country.placeholder")}
          />
        </FormField>
      </div>
    </>
  );
};
