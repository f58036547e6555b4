import type { ReactNode } from "react";
import { Text } from "../ui/text/Text";

/** One named state, or row of states, of a component. */
export const Specimen = ({ title, children }: { title: string; children: ReactNode }) => (
  <div className="flex flex-col gap-3">
    <Text type="caption" as="h3" semibold className="text-neutral-medium">
      {title}
    </Text>
    <div className="flex flex-wrap items-center gap-3">{children}</div>
  </div>
);
