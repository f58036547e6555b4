import type { ReactNode } from "react";
import { Accordion } from "../../../ui/controls/Accordion";
import { Card } from "../../../ui/controls/Card";
import { coverOnLeave } from "../../../ui/coverOnLeave";

interface ReviewCardProps {
  header: ReactNode;
  actions: ReactNode;
  isOpen: boolean;
  /** Unfolds under the header. */
  children: ReactNode;
}

const panel = "panel";

/** One request of an employee, with what can be done about it. */
export const ReviewCard = ({ header, actions, isOpen, children }: ReviewCardProps) => (
  <Card ref={coverOnLeave} className="p-4 md:p-5">
    <Accordion type="single" collapsible value={isOpen ? panel : ""}>
      <Accordion.Item value={panel} className="border-0 py-0 md:border-0">
        <div className="flex flex-wrap items-center justify-between gap-4">
          <div className="min-w-0 flex-1 basis-64">{header}</div>
          <div className="flex max-w-full flex-wrap items-center gap-2">{actions}</div>
        </div>
        <Accordion.Content>
          <div className="mt-4 flex flex-col gap-5 border-t border-neutral-lighter pt-5">
            {children}
          </div>
        </Accordion.Content>
      </Accordion.Item>
    </Accordion>
  </Card>
);
