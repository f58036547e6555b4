/*
 * Frames a group of questions with a heading and the mascot's note, and passes a held state down
 * to the fields inside it.
 */
import { use, type ReactNode } from "react";
import { Card } from "../../../ui/controls/Card";
import { HeldFields } from "../../../ui/forms/HeldFields";
import { SubmittingContext } from "../../../ui/forms/SubmittingContext";
import { Text } from "../../../ui/text/Text";
import { useSubventionFunnelState } from "../funnel-state/subventionFunnelStateContext";
import { NimoInfoBox } from "./NimoInfoBox";

interface StepCardProps {
  heading: string;
  info: ReactNode;
  children: ReactNode;
}

/** One group of a step's questions. They are held until the next step shows. */
export const StepCard = ({ heading, info, children }: StepCardProps) => {
  // It is joined with the outer value because the provider below replaces that one for the fields:
  // isMoving alone would let them go while the form is still submitting.
  const { isMoving } = useSubventionFunnelState();
  return (
    <Card className="flex flex-col gap-6 shadow-sm md:p-8">
      <Text type="heading-3" as="h2">
        {heading}
      </Text>
      <NimoInfoBox>{info}</NimoInfoBox>
      <SubmittingContext value={use(SubmittingContext) || isMoving}>
        <HeldFields className="contents">{children}</HeldFields>
      </SubmittingContext>
    </Card>
  );
};
