import { useId } from "react";
import { useTranslation } from "react-i18next";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { Select } from "../../../ui/forms/inputs/select/Select";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { SettingsSection } from "./SettingsSection";

interface LanguageSettingProps {
  value: string;
  onChange: (language: string) => void;
}

export const LanguageSetting = ({ value, onChange }: LanguageSettingProps) => {
  const { t } = useTranslation(["translation", "common"]);
  const id = useId();
  const options = ["fr", "en"].map((language) => ({
    value: language,
    label: t(`common:locales.${language}`),
  }));
  return (
    <SettingsSection
      id={id}
      title={t("settings.language.title")}
      help={
        <Tooltip
          id="languageExplanation"
          placement="top"
          title={t("settings.language.tooltip.title")}
          label={t("settings.language.tooltip.content")}
        >
          <KitIcon name="InfoCircleOutline" size={16} />
        </Tooltip>
      }
    >
      <Select
        aria-labelledby={id}
        options={options}
        value={options.find((option) => option.value === value) ?? null}
        onChange={(option) => option && onChange(option.value)}
      />
    </SettingsSection>
  );
};
