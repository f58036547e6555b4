import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";

/** Rows run to the edges of the screen; their first card stands where the text does. */
export const rowClass =
  "[&_.horizontal-list]:mx-0 [&_.horizontal-list]:scroll-px-4 [&_.horizontal-list]:px-4 md:[&_.horizontal-list]:scroll-px-8 md:[&_.horizontal-list]:px-8";

interface DiscoverSectionProps {
  title?: ReactNode;
  children: ReactNode;
  className?: string | undefined;
}

export const DiscoverSection = ({ title, children, className }: DiscoverSectionProps) => (
  <section className={cn("flex min-w-0 flex-col gap-4", className)}>
    {title && (
      <Text type="heading-3" as="h2" className="px-4 md:px-8">
        {title}
      </Text>
    )}
    {children}
  </section>
);
