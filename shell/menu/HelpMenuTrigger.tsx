/*
 * Renders the full-width help button, which announces a menu and reports each click to the
 * statistics before the caller's own handler runs.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { useTracking } from "../../core/analytics/useTracking";
import { Button } from "../../ui/controls/Button";

export interface HelpMenuProps {
  mode: "user" | "admin";
}

/**
 * onClick is taken out of the other props because these are spread last: left among them, it would
 * replace the handler that does the tracking.
 */
export const HelpMenuTrigger = ({
  mode,
  onClick,
  ...props
}: HelpMenuProps & Omit<ComponentProps<typeof Button>, "color">) => {
  const { t } = useTranslation("core");
  const { track } = useTracking();
  return (
    <Button
      variant="stroke"
      color="neutral"
      fluid
      iconLeft="questionCircle"
      aria-haspopup="menu"
      onClick={(event) => {
        // The prefix follows the mode: "user" sends u_help-center_menu_click, "admin" sends
        // a_help-center_menu_click.
        track(`${mode === "user" ? "u" : "a"}_help-center_menu_click`);
        onClick?.(event);
      }}
      {...props}
    >
      {t("components.appMenu.userItems.needHelp")}
    </Button>
  );
};
