/*
 * Makes a whole card act as a link: the anchor's ::after is stretched over the card, its nearest
 * positioned ancestor. Giving the anchor a position of its own would shrink the pressable area to
 * the text.
 */
import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";

interface SettingLinkCardProps {
  children: ReactNode;
  url: string;
  icon?: KitIconName;
  /**
   * Opens a new tab unless it is false.
   */
  targetBlank?: boolean;
}

export const SettingLinkCard = ({
  children,
  url,
  icon,
  targetBlank = true,
}: SettingLinkCardProps) => (
  <Card className="relative flex items-center gap-3 transition-colors hover:border-neutral-light md:p-4">
    {icon && <KitIcon name={icon} size={16} className="shrink-0" />}
    <a
      href={url}
      rel="noopener noreferrer"
      {...(targetBlank && { target: "_blank" })}
      className="min-w-0 grow after:absolute after:inset-0"
    >
      {children}
    </a>
    <KitIcon name="ChevronRightOutline" size={16} className="shrink-0 text-neutral-medium" />
  </Card>
);
