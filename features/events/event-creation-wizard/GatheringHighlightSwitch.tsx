/*
 * Toggle with its label and description for highlighting an event; value and handlers come from
 * the surrounding form field and are passed through unchanged.
 */
import { useTranslation } from "react-i18next";
import type { GroupControl } from "../../../ui/forms/binding";
import { DescribedToggle } from "../../../ui/forms/inputs/DescribedToggle";
import { Translation } from "../../../ui/text/Translation";

/** Shows the event on the company's home page while one can register. */
export const GatheringHighlightSwitch = (props: GroupControl<boolean>) => {
  const { t } = useTranslation("gathering", { keyPrefix: "forms.gatheringCommunication" });
  return (
    <DescribedToggle
      {...props}
      label={t("highlightSwitch")}
      description={
        <Translation i18nKey="gathering:forms.gatheringCommunication.highlightDescription" />
      }
    />
  );
};
// `as const` keeps the type at the literal `true` instead of widening it to boolean.
GatheringHighlightSwitch.bindsValue = true as const;
