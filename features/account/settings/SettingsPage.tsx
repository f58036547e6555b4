/*
 * Puts the settings form on a page with the app's version below it, and decides from the selected
 * company's features which newsletters can be switched.
 */
import { useTranslation } from "react-i18next";
import { AppVersion } from "../../../frame/app-version/AppVersion";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Page } from "../../../frame/layout/Page";
import { SettingsFormContainer } from "./SettingsFormContainer";

/** What a person receives, in which language, and how they sign in. */
export const SettingsPage = () => {
  const { t } = useTranslation();
  // The company newsletter needs both features: with either one off, only global and partner are
  // offered.
  const { communication, mailing } = useSelectedCompany().features;
  return (
    <Page title={t("settings.general.mainTitle")} backTo="/hub" width="text">
      <SettingsFormContainer
        newsletters={
          communication && mailing ? ["global", "company", "partner"] : ["global", "partner"]
        }
      />
      <AppVersion />
    </Page>
  );
};
