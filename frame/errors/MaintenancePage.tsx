/*
 * Tells the visitor that the service is closed for maintenance, and names the hour at which it
 * ends when endsAt can be read as a date.
 */
import { useTranslation } from "react-i18next";
import { NimoMaintenanceImage } from "../../ui/pictures/pictures";
import { Text } from "../../ui/text/Text";
import { Translation } from "../../ui/text/Translation";
import { FullPage } from "./FullPage";
import type { Maintenance } from "./maintenance";
import { parisHour } from "./parisHour";

export const MaintenancePage = ({ endsAt }: Maintenance) => {
  const { t } = useTranslation("errors");
  // Undefined for a missing or unreadable end, which selects the text without an hour. Midnight is
  // the string "0h", which is truthy, so it is still shown.
  const hour = parisHour(endsAt);
  return (
    <FullPage className="gap-4">
      <title>{`${t("errors:maintenance.title")} · Plenvo`}</title>
      <img src={NimoMaintenanceImage} alt="Nimo" width={176} height={176} />
      <Text type="heading-1" as="h1" className="mt-4">
        {t("errors:maintenance.title")}
      </Text>
      <Text className="max-w-[526px] text-balance wrap-break-word text-neutral-dark">
        {hour ? (
          <Translation i18nKey="errors:maintenance.explanationWithDate" values={{ hour }} />
        ) : (
          t("errors:maintenance.explanation")
        )}
      </Text>
    </FullPage>
  );
};
