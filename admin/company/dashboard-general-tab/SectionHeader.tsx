import type { ReactNode } from "react";
import { Text } from "../../../ui/text/Text";

interface SectionHeaderProps {
  title: string;
  /** What its figures count, where it isn't plain. */
  scope?: string | undefined;
  children?: ReactNode;
}

/** The name of a part of the dashboard, and beside it what decides about its figures. */
export const SectionHeader = ({ title, scope, children }: SectionHeaderProps) => (
  <div className="flex flex-wrap items-center justify-between gap-3">
    <div>
      <Text type="heading-3" as="h2">
        {title}
      </Text>
      {scope && (
        <Text type="caption" className="text-neutral-medium">
          {scope}
        </Text>
      )}
    </div>
    {children}
  </div>
);
