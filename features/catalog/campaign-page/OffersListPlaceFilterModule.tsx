import { useTranslation } from "react-i18next";
import { Select } from "../../../ui/forms/inputs/select/Select";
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
  const options = locations.map((location) => ({
    label: location.value ?? "",
    value: location.value ?? "",
  }));
  return (
    <Select
      isSearchable
      isClearable
      label={t("title")}
      placeholder={t("placeholder")}
      options={options}
      value={options.find((option) => option.value === value) ?? null}
      onChange={(option) => onChange(option?.value || undefined)}
    />
  );
};

export default OffersListPlaceFilterModule;
