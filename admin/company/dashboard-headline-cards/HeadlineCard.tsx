import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";

/** A figure, and at the foot what belongs to it. */
export const HeadlineCard = ({ children }: { children: ReactNode }) => (
  <Card className="flex lg:min-h-35 flex-col justify-between gap-4 shadow-sm md:p-5">
    {children}
  </Card>
);
