import { useTranslation } from "react-i18next";
import { Page } from "../../../frame/layout/Page";
import { SettingsFormContainer } from "./SettingsFormContainer";

/** The settings that remain to a person whose access is suspended. */
export const SuspendedSettingsPage = () => {
  const { t } = useTranslation();
  return (
    <Page title={t("settings.general.mainTitle")} backTo="/suspended/hub" width="text">
      <SettingsFormContainer newsletters={["global"]} />
    </Page>
  );
};
