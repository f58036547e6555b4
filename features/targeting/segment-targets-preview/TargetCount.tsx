/*
 * Shows a number of people with a line of text, and leaves room beside them for a control. A count
 * of 0 and an unknown one share the neutral colours, but 0 is written as a number and the unknown
 * one as a dash.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface TargetCountProps {
  /** Unknown when it could not be read. */
  count: number | undefined;
  /**
   * Placed outside the output element, which screen readers announce when it changes, so the
   * control is not read out with the count.
   */
  children: ReactNode;
}

/** How many people a segment targets. */
export const TargetCount = ({ count, children }: TargetCountProps) => {
  const { t } = useTranslation("userSegment", { keyPrefix: "userSegmentTargetsPreview" });
  return (
    <div
      className={cn(
        "flex items-center gap-3 rounded-xl p-3 md:p-4",
        count ? "bg-primary-lightest text-primary-dark" : "bg-neutral-lightest text-neutral-medium",
      )}
    >
      <KitIcon name="UsersOutline" size={32} className="shrink-0" />
      <output className="min-w-0 flex-1">
        <Text type="heading-2" as="div" className="tabular-nums">
          {count === undefined ? "–" : t("value", { value: count })}
        </Text>
        <Text as="div">{t("description", { count: count ?? 0 })}</Text>
      </output>
      {children}
    </div>
  );
};
