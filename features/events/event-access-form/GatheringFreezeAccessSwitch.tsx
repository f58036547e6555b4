import { useTranslation } from "react-i18next";
import type { GroupControl } from "../../../ui/forms/binding";
import { DescribedToggle } from "../../../ui/forms/inputs/DescribedToggle";

/** Keeps the list of guests as it is when the event is created. */
export const GatheringFreezeAccessSwitch = (props: GroupControl<boolean>) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.GatheringFreezeAccessSwitch",
  });
  return <DescribedToggle {...props} label={t("label")} description={t("desc")} />;
};
GatheringFreezeAccessSwitch.bindsValue = true as const;
