import { useState } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { Translation } from "../../../ui/text/Translation";
import type { AdvantageExpireInFragment } from "./AllowanceGeneralTab.generated";
import { isExpiryUrgent } from "./isExpiryUrgent";

export const AdvantageExpireIn = ({
  subvention,
}: {
  subvention: Pick<AdvantageExpireInFragment, "startsAt" | "endsAt" | "state">;
}) => {
  const { t } = useTranslation();
  const [now] = useState(() => new Date());
  const ended = subvention.state !== "PUBLISHED";
  if (!ended && !subvention.endsAt) return null;
  const isUrgent = !ended && isExpiryUrgent(subvention, now);
  return (
    <Text
      as="div"
      className={cn(
        "flex items-center gap-2",
        ended && "text-neutral-medium",
        isUrgent && "text-error",
      )}
    >
      <KitIcon
        name="ClockOutline"
        className={cn("shrink-0", !ended && !isUrgent && "text-primary-dark")}
      />
      <span>
        {ended ? (
          t("AdvantageExpireIn.ended")
        ) : (
          <Translation
            i18nKey="translation:AdvantageExpireIn.expireIn"
            values={{ date: subvention.endsAt }}
            components={{ 1: <span className="font-semibold" /> }}
          />
        )}
      </span>
    </Text>
  );
};
