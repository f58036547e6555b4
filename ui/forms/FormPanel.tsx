import type { ReactNode, Ref } from "react";
import { Card } from "../controls/Card";
import { Text } from "../text/Text";

interface FormPanelProps {
  heading: string;
  /** Takes the focus when another form has taken this one's place. */
  headingRef?: Ref<HTMLParagraphElement>;
  /** Its place among the steps of something longer. */
  number?: number | undefined;
  introduction?: ReactNode;
  /** Usually FormActions. */
  actions?: ReactNode;
  children: ReactNode;
}

/** A long form as a panel of its own, with its buttons at the foot. */
export const FormPanel = ({
  heading,
  headingRef,
  number,
  introduction,
  actions,
  children,
}: FormPanelProps) => (
  <Card className="p-0 md:p-0">
    <div className="flex flex-col gap-6 p-4 md:p-8">
      <div className="flex flex-col gap-2">
        <div className="flex items-center gap-3">
          {number && (
            <span
              aria-hidden
              className="grid size-8 shrink-0 place-items-center rounded-md bg-primary-lightest font-bold text-primary-dark"
            >
              {number}
            </span>
          )}
          <Text type="heading-3" as="h2" ref={headingRef} tabIndex={-1} className="outline-none">
            {heading}
          </Text>
        </div>
        {introduction && <Text className="text-neutral-medium">{introduction}</Text>}
      </div>
      {children}
    </div>
    {actions}
  </Card>
);
