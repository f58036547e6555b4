import type { ReactNode } from "react";
import { Accordion } from "../../../ui/controls/Accordion";
import { CountBadge } from "../../../ui/controls/CountBadge";

interface FilterSectionProps {
  label: string;
  count: number;
  children: ReactNode;
}

/** Several kinds of filters may be open at once. */
export const Filters = ({ children }: { children: ReactNode }) => (
  <Accordion type="multiple">{children}</Accordion>
);

/** One kind of filter in the drawer of smaller screens. */
export const FilterSection = ({ label, count, children }: FilterSectionProps) => (
  <Accordion.Item value={label} className="border-b border-neutral-lighter">
    <Accordion.Header>
      <Accordion.Trigger className="w-full justify-between py-1">
        <CountBadge count={count} dot color="primary" position="top-right">
          <span className="pr-2">{label}</span>
        </CountBadge>
      </Accordion.Trigger>
    </Accordion.Header>
    <Accordion.Content>
      <div className="pt-3">{children}</div>
    </Accordion.Content>
  </Accordion.Item>
);
