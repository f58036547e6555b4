/*
 * Offers the locations in a select and reports the picked city. It keeps no state of its own: the
 * choice comes in as `value` and goes back through `onChange`.
 */
import { useTranslation } from "react-i18next";
import { LocationSelect } from "../user-position/LocationSelect";
import type { OffersListPlaceFilterModuleLocationFragment } from "./CampaignPage.generated";

interface OffersListPlaceFilterModuleProps {
  locations: readonly OffersListPlaceFilterModuleLocationFragment[];
  value: string | undefined;
  onChange: (city: string | undefined) => void;
}

/** Chooses the city whose offers are shown: prices differ from one to the next. */
const OffersListPlaceFilterModule = ({
  locations,
  value,
  onChange,
}: OffersListPlaceFilterModuleProps) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "campaignDetails.offers.offer.filters.location",
  });
  // Label and value are the same text, so `value` has to match a location's text exactly.
  const options = locations.map((location) => ({
    label: location.value ?? "",
    value: location.value ?? "",
  }));
  // An empty value is reported as undefined, just like no option, so the parent never gets "".
  return (
    <LocationSelect
      withGeolocation={false}
      label={t("title")}
      placeholder={t("placeholder")}
      options={options}
      current={value}
      onChange={(option) => onChange(option?.value || undefined)}
    />
  );
};

export default OffersListPlaceFilterModule;
