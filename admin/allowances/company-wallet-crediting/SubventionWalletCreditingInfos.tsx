/*
 * Shows a clock beside a translated title and delay, for the screens that give the company its
 * bank details.
 */
import { useTranslation } from "react-i18next";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

/** How long a transfer takes. */
export const SubventionWalletCreditingInfos = () => {
  // The prefix leads into a nested key, so the short names used below resolve under "procedure".
  const { t } = useTranslation("translation", {
    keyPrefix: "subventionWalletCreditingInfos.procedure",
  });
  return (
    <div className="flex gap-3">
      <KitIcon name="ClockOutline" size={20} className="mt-0.5 shrink-0 text-primary-dark" />
      <div>
        <Text semibold>{t("title")}</Text>
        <Text className="text-neutral-medium">{t("delay")}</Text>
      </div>
    </div>
  );
};
