/*
 * Lays out street, zip, city and country for whichever address `name` picks, so one component
 * serves both the billing and the shipping block. It holds no values itself: the field names are
 * paths into the surrounding form, such as `shippingAddress.zip`, and must match the keys of the
 * address schema for values and errors to land on the right input.
 */
import { useTranslation } from "react-i18next";
import { useCountryOptions } from "../../../features/account/personal-data/usePlaceOptions";
import { FormField } from "../../../ui/forms/FormField";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { TextField } from "../../../ui/forms/TextField";

/** The fields of one of a member's two addresses. */
export const AddressFields = ({ name }: { name: "billingAddress" | "shippingAddress" }) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.sections.infos.form.fields",
  });
  const countries = useCountryOptions();
  // The street takes the full row on large screens, and the other three parts share the row below
  // it.
  return (
    <div className="grid grid-cols-1 items-start gap-5 lg:grid-cols-3">
      <FormField name={`${name}.address1`} label={t("address1.label")} className="lg:col-span-3">
        <TextField autoComplete="off" />
      </FormField>
      <FormField name={`${name}.zip`} label={t("zip.label")}>
        <TextField autoComplete="off" />
      </FormField>
      <FormField name={`${name}.city`} label={t("city.label")}>
        <TextField autoComplete="off" />
      </FormField>
      <FormField name={`${name}.country`} label={t("country.label")}>
        <NativeSelect options={countries} placeholder={t("country.placeholder")} />
      </FormField>
    </div>
  );
};
