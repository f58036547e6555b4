import type { ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { Text } from "../../../ui/text/Text";
import { NimoInfoBox } from "./NimoInfoBox";

interface StepCardProps {
  heading: string;
  info: ReactNode;
  children: ReactNode;
}

/** One group of a step's questions. */
export const StepCard = ({ heading, info, children }: StepCardProps) => (
  <Card className="flex flex-col gap-6 shadow-sm md:p-8">
    <Text type="heading-3" as="h2">
      {heading}
    </Text>
    <NimoInfoBox>{info}</NimoInfoBox>
    {children}
  </Card>
);
