/*
 * Lays out a person's settings and hands each change to the matching setter of useSettings, so
 * there is no button that saves them all. The controls show the values which that hook returns:
 * the stored ones with the changes still being saved on top. Legal links and the second sign-in
 * step appear only under their own conditions.
 */
import { useTranslation } from "react-i18next";
import { Urls } from "../../../core/links/legalPages";
import { LanguageSetting } from "./LanguageSetting";
import { SettingLinkCard } from "./SettingLinkCard";
import { SettingsSection } from "./SettingsSection";
import { SettingSwitchCard } from "./SettingSwitchCard";
import type { NewsletterName, SettingsValues } from "./settingsValues";
import { useSettings } from "./useSettings";

/**
 * Without Urls the whole section of links is left out. The keys are also the last part of the
 * translation keys, so readCGU is titled by settings.terms.readCGU and can't be renamed alone.
 * Their order is the order on the page.
 */
const legalPages = Urls && {
  readCGU: Urls.termsOfUse,
  readCGA: Urls.termsOfSubsciption,
  readPrivacy: Urls.privacyPolicy,
};

export interface SettingsFormProps {
  userId: string;
  /** Those that the person can have. */
  newsletters: readonly NewsletterName[];
  /** Who signs in through the company has no second step here. */
  isSSODisabled: boolean;
  /**
   * May be replaced by a newer reading while the form is open; running changes are applied to it
   * anew on each render.
   */
  stored: SettingsValues;
}

export const SettingsForm = ({ isSSODisabled, ...options }: SettingsFormProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "settings" });
  // The newsletters given here do more than fill the list below: with a single one offered, a
  // change sends just the global value, with more it sends all three.
  const { values, setLanguage, setNewsletter, setPush, setTwoFactor } = useSettings(options);
  return (
    <div className="flex flex-col gap-8">
      <SettingsSection title={t("notifications.newsletters.title")}>
        {options.newsletters.map((name) => (
          <SettingSwitchCard
            key={name}
            checked={values.newsletters[name]}
            onChange={(isOn) => setNewsletter(name, isOn)}
          >
            {t(`notifications.newsletters.${name}`)}
          </SettingSwitchCard>
        ))}
      </SettingsSection>
      <SettingsSection title={t("notifications.pushNotifications.title")}>
        <SettingSwitchCard checked={values.push} onChange={setPush}>
          {t("notifications.pushNotifications.global")}
        </SettingSwitchCard>
      </SettingsSection>
      <LanguageSetting value={values.language} onChange={setLanguage} />
      {legalPages && (
        <SettingsSection title={t("terms.title")}>
          {Object.entries(legalPages).map(([name, url]) => (
            <SettingLinkCard key={name} url={url} icon="DocOutline">
              {t(`terms.${name}`)}
            </SettingLinkCard>
          ))}
        </SettingsSection>
      )}
      {isSSODisabled && (
        <SettingsSection title={t("twofactor.title")}>
          <SettingSwitchCard checked={values.twoFactor} onChange={setTwoFactor}>
            {t("twofactor.text")}
          </SettingSwitchCard>
        </SettingsSection>
      )}
    </div>
  );
};
