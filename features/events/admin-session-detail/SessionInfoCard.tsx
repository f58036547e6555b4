/*
 * Draws a bordered row with a title on one side and an icon with its content on the other.
 */
import type { ReactNode } from "react";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface SessionInfoCardProps {
  title: string;
  icon: KitIconName;
  children: ReactNode;
}

/**
 * `min-w-0` lets the content shrink below its natural width, so a long address wraps inside the
 * card instead of pushing it wider.
 */
export const SessionInfoCard = ({ title, icon, children }: SessionInfoCardProps) => (
  <div className="flex flex-wrap items-center justify-between gap-x-6 gap-y-1 rounded-xl border border-neutral-lighter px-4 py-3">
    <Text type="caption" bold as="h3" className="first-letter:uppercase">
      {title}
    </Text>
    <Text as="div" className="flex min-w-0 items-center gap-2">
      <KitIcon name={icon} size={16} className="shrink-0 text-neutral-medium" />
      <span className="min-w-0 wrap-anywhere">{children}</span>
    </Text>
  </div>
);
