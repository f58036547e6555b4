/*
 * Draws the gear button that opens a ticket's menu, and defines the props it shares with the
 * dropdown.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { IconButton } from "../../../ui/controls/IconButton";

export interface TicketActions {
  onEdit?: (() => void) | undefined;
  onDuplicate?: (() => void) | undefined;
  onRemove?: (() => void) | undefined;
}

export type TicketMenuProps = TicketActions & { name: string };

/**
 * The handlers are picked out so that they don't reach IconButton with the rest. That rest is
 * spread last and can override the size or aria-haspopup.
 */
export const TicketMenuTrigger = ({
  name,
  onEdit: _onEdit,
  onDuplicate: _onDuplicate,
  onRemove: _onRemove,
  ...props
}: TicketMenuProps & Omit<ComponentProps<typeof IconButton>, "icon" | "label" | "name">) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringSessionsFormCard" });
  return (
    <IconButton
      icon="GearOutline"
      size="small"
      label={t("priceActions", { name })}
      aria-haspopup="menu"
      {...props}
    />
  );
};
