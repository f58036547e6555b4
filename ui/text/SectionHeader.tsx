import type { ReactNode } from "react";
import { cn } from "../cn";
import { Text } from "./Text";

interface SectionHeaderProps {
  title: string;
  /** The phone's header says it already. */
  isOnPhoneHeader?: boolean;
  /** A button beside the texts; below them on phones. */
  action?: ReactNode;
  /** What the section is for. */
  children?: ReactNode;
}

/** The head of one part of a page, such as a tab. */
export const SectionHeader = ({
  title,
  isOnPhoneHeader = false,
  action,
  children,
}: SectionHeaderProps) => (
  <div className="flex flex-wrap items-center justify-between gap-x-8 gap-y-4 lg:flex-nowrap">
    <div className="flex max-w-3xl min-w-0 flex-col gap-2">
      <Text type="heading-3" as="h2" className={cn(isOnPhoneHeader && "max-md:hidden")}>
        {title}
      </Text>
      {children && (
        <Text as="div" className="text-neutral-dark">
          {children}
        </Text>
      )}
    </div>
    {action}
  </div>
);
