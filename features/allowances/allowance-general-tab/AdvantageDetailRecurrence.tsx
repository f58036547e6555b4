import { useTranslation } from "react-i18next";
import { isPast } from "../../../core/dates/dates";
import { Divider } from "../../../ui/controls/Divider";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import type { GeneralTabFragment } from "./AllowanceGeneralTab.generated";

const texts = { MONTH: "month", QUARTER: "quarter", SEMESTER: "semester" } as const;

/** How often the allowance comes anew, and until when. */
export const AdvantageDetailRecurrence = ({
  subvention: { recurrence, endsAt },
}: {
  subvention: Pick<GeneralTabFragment, "recurrence" | "endsAt">;
}) => {
  const { t } = useTranslation("translation", {
    keyPrefix: "AdvantageDetailGeneralTab.recurrence",
  });
  if (!recurrence || recurrence === "NONE") return null;
  const isOver = !endsAt || isPast(endsAt);
  return (
    <>
      <Text as="div" className="flex items-center gap-2">
        <KitIcon
          name="RefreshOutline"
          className={isOver ? "text-neutral-medium" : "text-primary-dark"}
        />
        {endsAt && t(texts[recurrence], { date: endsAt })}
      </Text>
      <Divider />
    </>
  );
};
