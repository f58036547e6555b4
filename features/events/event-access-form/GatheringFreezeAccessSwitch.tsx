import { useId } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import type { GroupControl } from "../../../ui/forms/binding";
import { Toggle } from "../../../ui/forms/inputs/Toggle";
import { Text } from "../../../ui/text/Text";

/** Keeps the list of guests as it is when the event is created. */
export const GatheringFreezeAccessSwitch = ({
  value = false,
  onChange,
  onBlur,
}: GroupControl<boolean>) => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "components.GatheringFreezeAccessSwitch",
  });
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
        <label htmlFor={id} className="text-body font-semibold">
          {t("label")}
        </label>
        <Text type="caption" id={`${id}-description`}>
          {t("desc")}
        </Text>
      </div>
    </div>
  );
};
GatheringFreezeAccessSwitch.bindsValue = true as const;
