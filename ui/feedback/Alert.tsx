import type { ComponentProps } from "react";
import { cn } from "../cn";
import { KitIcon, type KitIconName } from "../icons/KitIcon";
import { Text } from "../text/Text";
import "./alert.css";

const icons = {
  neutral: "InfoCircleOutline",
  primary: "InfoCircleOutline",
  success: "CheckCircleOutline",
  warning: "WarningTriangleOutline",
  danger: "WarningTriangleOutline",
} as const satisfies Record<string, KitIconName>;

interface AlertProps extends Omit<ComponentProps<"div">, "color"> {
  color?: keyof typeof icons;
  /** Instead of the colour's own. */
  icon?: KitIconName;
}

/** A coloured notice in the page. With role="alert" or "status" it is read out when it appears. */
export const Alert = ({
  color = "neutral",
  icon = icons[color],
  children,
  className,
  ...props
}: AlertProps) => (
  <div className={cn(`alert alert--${color}`, className)} {...props}>
    <span className="mt-1 shrink-0">
      <KitIcon name={icon} />
    </span>
    <Text as="div" className="min-w-0 flex-1 wrap-anywhere">
      {children}
    </Text>
  </div>
);
