/*
 * Draws the gear button that opens a session's menu, and defines the props that the button and the
 * menu share.
 */
import { useTranslation } from "react-i18next";
import { Button, type ButtonProps } from "../../../ui/controls/Button";
import type { sessionActions } from "./sessionActions";

/**
 * `can` takes its type from sessionActions, so an action added there reaches the menu's types by
 * itself.
 */
export interface SessionMenuProps {
  can: ReturnType<typeof sessionActions>;
  params: { gatheringId: string; sessionId: string };
  onStop: () => void;
  onCancel: () => void;
  onDelete: () => void;
}

/**
 * The menu's own props are taken out here so that they don't end up on Button. They are optional
 * because the dropdown draws this trigger without them.
 */
export const SessionMenuTrigger = ({
  can: _can,
  params: _params,
  onStop: _onStop,
  onCancel: _onCancel,
  onDelete: _onDelete,
  ...button
}: ButtonProps & Partial<SessionMenuProps>) => {
  const { t } = useTranslation("gathering");
  return (
    <Button
      variant="stroke"
      color="neutral"
      size="small"
      aria-haspopup="menu"
      aria-label={t("components.gatheringAdminSessionSettingsButton.label")}
      iconLeft="GearOutline"
      iconRight="ChevronDownOutline"
      {...button}
    />
  );
};
