import type { ComponentProps } from "react";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { useCountryOptions } from "../../account/personal-data/usePlaceOptions";

/** Chooses a country by its name in the person's language. */
export const CountrySelect = (props: Omit<ComponentProps<typeof NativeSelect>, "options">) => (
  <NativeSelect autoComplete="billing country" options={useCountryOptions()} {...props} />
);
