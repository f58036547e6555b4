/*
 * Renders a whole row as one link, with the title, an optional chip and an arrow. The title takes
 * the width that is left and may shrink, while the arrow keeps its size.
 */
import { Link, type LinkProps } from "@tanstack/react-router";
import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { KitIcon } from "../../../ui/icons/KitIcon";

interface BankAccountSectionLinkProps {
  title: ReactNode;
  /**
   * May be empty: BankAccountSection passes nothing while the state is unknown.
   */
  chip: ReactNode;
  linkTo: NonNullable<LinkProps["to"]>;
  className?: string;
}

/** Opens a section's own page on phones. */
export const BankAccountSectionLink = ({
  title,
  chip,
  linkTo,
  className,
}: BankAccountSectionLinkProps) => (
  <Link to={linkTo} className={cn("flex min-h-16 w-full items-center gap-3 py-4", className)}>
    <span className="min-w-0 flex-1">{title}</span>
    {chip}
    <KitIcon name="ChevronRightOutline" className="shrink-0 text-neutral-medium" />
  </Link>
);
