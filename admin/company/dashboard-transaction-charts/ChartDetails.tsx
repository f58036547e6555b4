/*
 * Pairs a full-width button with a dialog and keeps the open state for both, so that the chart
 * card needs none of its own. The caller passes the dialog's content as children.
 */
import { useState, type ReactNode } from "react";
import { Button } from "../../../ui/controls/Button";
import { Dialog } from "../../../ui/overlays/Dialog";

interface ChartDetailsProps {
  buttonText: string;
  title: string;
  description: string;
  children: ReactNode;
}

/** The button at a chart's foot, and the dialog with the figures behind it. */
export const ChartDetails = ({ buttonText, title, description, children }: ChartDetailsProps) => {
  // The button only ever sets this to true. Closing comes back through the dialog's onOpenChange,
  // so without that handler the dialog would stay open.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button
        fluid
        variant="stroke"
        color="neutral"
        className="mt-auto"
        onClick={() => setIsOpen(true)}
      >
        {buttonText}
      </Button>
      <Dialog
        opened={isOpen}
        onOpenChange={setIsOpen}
        title={title}
        description={description}
        descriptionHidden
        className="md:max-w-240"
      >
        {children}
      </Dialog>
    </>
  );
};
