import { useId } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import type { GroupControl } from "../../../ui/forms/binding";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";

/** Shows the event on the company's home page while one can register. */
export const GatheringHighlightSwitch = ({
  value = false,
  onChange,
  onBlur,
}: GroupControl<boolean>) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringCommunication" });
  const id = useId();
  return (
    <div className="flex items-start gap-4">
      <Toggle
        id={id}
        checked={value}
        onChange={({ target }) => onChange?.(target.checked)}
        onBlur={onBlur}
        aria-describedby={`${id}-description`}
        className="shrink-0"
      />
      <div className={cn("transition-colors", !value && "text-neutral-medium")}>
        <label htmlFor={id} className="text-body font-bold">
          {t("highlightSwitch")}
        </label>
        <Text type="caption" id={`${id}-description`}>
          <Translation i18nKey="gathering:forms.gatheringCommunication.highlightDescription" />
        </Text>
      </div>
    </div>
  );
};
GatheringHighlightSwitch.bindsValue = true as const;
