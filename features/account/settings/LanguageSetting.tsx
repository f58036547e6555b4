/*
 * Offers the interface languages in a native select that is labelled by its section's title. It
 * keeps no state of its own: a choice goes to onChange, and the select shows whatever value then
 * holds.
 */
import { useId } from "react";
import { useTranslation } from "react-i18next";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { NativeSelect } from "../../../ui/forms/inputs/NativeSelect";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { SettingsSection } from "./SettingsSection";

interface LanguageSettingProps {
  value: string;
  onChange: (language: string) => void;
}

export const LanguageSetting = ({ value, onChange }: LanguageSettingProps) => {
  const { t } = useTranslation(["translation", "common"]);
  // The section puts this id on its title, and the select refers to it for its accessible name.
  const id = useId();
  const options = ["fr", "en"].map((language) => ({
    value: language,
    label: t(`common:locales.${language}`),
  }));
  // The stored language may be one that isn't offered, such as "de". The select then gets a
  // placeholder instead of showing French as if it were chosen, and nothing changes until the
  // person picks a language.
  const isKnown = options.some((option) => option.value === value);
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
      <NativeSelect
        aria-labelledby={id}
        options={options}
        {...(!isKnown && { placeholder: "" })}
        value={isKnown ? value : ""}
        onChange={({ target }) => target.value && onChange(target.value)}
      />
    </SettingsSection>
  );
};
