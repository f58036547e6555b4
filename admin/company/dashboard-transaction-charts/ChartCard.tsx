/*
 * Frames one dashboard chart: an icon and heading on top, an info tip pinned to the top right
 * corner, and the caller's chart below. The card is positioned relative because the tip is placed
 * absolutely against it.
 */
import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";
import { InfoTip } from "../dashboard-headline-cards/InfoTip";

interface ChartCardProps {
  icon: KitIconName;
  title: string;
  tooltip: string;
  /**
   * Placed straight into the card's flex column, so a child with mt-auto, such as the ChartDetails
   * button, sinks to the foot.
   */
  children: ReactNode;
}

/** One chart of the transactions, under its name. */
export const ChartCard = ({ icon, title, tooltip, children }: ChartCardProps) => (
  <Card className="relative flex min-w-0 flex-col items-center gap-5 shadow-sm">
    <InfoTip title={title} text={tooltip} className="absolute top-3 right-3" />
    <div className="flex items-center gap-2 px-6 text-center">
      <KitIcon name={icon} size={20} className="shrink-0 text-primary-dark" />
      <Text type="heading-4" as="h3" className="text-balance">
        {title}
      </Text>
    </div>
    {children}
  </Card>
);
