import { createLink } from "@tanstack/react-router";
import type { ComponentProps } from "react";
import { cn } from "../../../ui/cn";
import { KitIcon, type KitIconName } from "../../../ui/icons/KitIcon";
import { Text } from "../../../ui/text/Text";

interface ActionAnchorProps extends ComponentProps<"a"> {
  label: string;
  subtitle?: string;
  icon: KitIconName;
  disabled?: boolean;
}

const ActionAnchor = ({
  label,
  subtitle,
  icon,
  disabled,
  className,
  ...props
}: ActionAnchorProps) => (
  <a
    className={cn(
      "flex w-full items-center gap-4 rounded-xl border border-neutral-lighter bg-white p-4 transition",
      disabled
        ? "pointer-events-none text-neutral-medium"
        : "shadow-sm hover:border-primary-lighter hover:shadow-md",
      className,
    )}
    {...props}
  >
    <span
      className={cn(
        "grid size-12 shrink-0 place-items-center rounded-lg text-white",
        disabled ? "bg-neutral-light" : "bg-primary-dark",
      )}
    >
      <KitIcon name={icon} size={24} />
    </span>
    <span className="min-w-0 flex-1">
      <Text type="heading-4" as="span" bold className="line-clamp-2">
        {label}
      </Text>
      {subtitle && (
        <Text as="span" className={cn("block", !disabled && "text-neutral-dark")}>
          {subtitle}
        </Text>
      )}
    </span>
    {!disabled && <KitIcon name="ChevronRightOutline" className="shrink-0 text-neutral-medium" />}
  </a>
);

/** Leads to something that can be done with an allowance. */
export const AdvantageActionCard = createLink(ActionAnchor);
