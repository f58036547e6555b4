import type { ReactNode } from "react";
import { Text } from "../../../ui/text/Text";

/** The name of a part of the dashboard, and beside it what decides about its figures. */
export const SectionHeader = ({ title, children }: { title: string; children?: ReactNode }) => (
  <div className="flex flex-wrap items-center justify-between gap-3">
    <Text type="heading-3" as="h2">
      {title}
    </Text>
    {children}
  </div>
);
