import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { countryOptionsForLanguage } from "./countryOptionsForLanguage";

/** Chooses a country by its name in the person's language. */
export const CountrySelect = (props: Omit<ComponentProps<typeof NativeSelect>, "options">) => {
  const { i18n } = useTranslation();
  return (
    <NativeSelect
      autoComplete="billing country"
      options={countryOptionsForLanguage(i18n.language.slice(0, 2))}
      {...props}
    />
  );
};
