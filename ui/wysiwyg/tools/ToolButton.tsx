import { Toolbar } from "@base-ui/react/toolbar";
import type { ComponentProps } from "react";
import { cn } from "../../cn";
import { KitIcon, type KitIconName } from "../../icons/KitIcon";

interface ToolButtonProps extends Omit<ComponentProps<typeof Toolbar.Button>, "className"> {
  label: string;
  icon?: KitIconName;
  active?: boolean;
  /** Opens a menu or a palette. */
  opens?: boolean;
  className?: string | undefined;
}

/** A button of the toolbar. The arrow keys lead from one to the next. */
export const ToolButton = ({
  label,
  icon,
  active = false,
  opens = false,
  className,
  children,
  ...props
}: ToolButtonProps) => (
  <Toolbar.Button
    aria-label={label}
    title={label}
    className={cn("wysiwyg-tool", active && "wysiwyg-tool--active", className)}
    {...props}
  >
    {icon && <KitIcon name={icon} size={20} />}
    {children}
    {opens && <KitIcon name="ChevronDownOutline" size={12} />}
  </Toolbar.Button>
);
