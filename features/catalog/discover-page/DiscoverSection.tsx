import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";

interface DiscoverSectionProps {
  title?: ReactNode;
  children: ReactNode;
  className?: string | undefined;
}

export const DiscoverSection = ({ title, children, className }: DiscoverSectionProps) => (
  <section className={cn("flex min-w-0 flex-col gap-4", className)}>
    {title && (
      <Text type="heading-3" as="h2">
        {title}
      </Text>
    )}
    {children}
  </section>
);
