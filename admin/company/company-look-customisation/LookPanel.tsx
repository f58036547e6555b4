import type { ReactNode } from "react";
import { Divider } from "../../../ui/controls/Divider";
import { Text } from "../../../ui/text/Text";

/** One thing of the look under its heading. */
export const LookPanel = ({ title, children }: { title: string; children: ReactNode }) => (
  <section className="min-w-0">
    <Text type="heading-4" as="h3">
      {title}
    </Text>
    <Divider top={3} bottom={5} />
    {children}
  </section>
);
