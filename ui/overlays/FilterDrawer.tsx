import type { ReactNode } from "react";
import { Button } from "../controls/Button";
import { Drawer } from "./Drawer";
import { OverlayTitle } from "./OverlayTitle";

interface FilterDrawerProps {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  /** On the button that opens it; say there how many filters are active. */
  label: ReactNode;
  isActive: boolean;
  title: ReactNode;
  resetText: ReactNode;
  cancelText: ReactNode;
  submitText: ReactNode;
  onReset: () => void;
  /** The id of the form among the children that the submit button sends. */
  formId: string;
  children: ReactNode;
}

/** The frame of a list's filters: the button that opens them, and their form in a drawer. */
export const FilterDrawer = ({
  opened,
  onOpenChange,
  label,
  isActive,
  title,
  resetText,
  cancelText,
  submitText,
  onReset,
  formId,
  children,
}: FilterDrawerProps) => (
  <>
    <Button
      variant="stroke"
      color={isActive ? "primary" : "neutral"}
      iconLeft="FilterOutline"
      onClick={() => onOpenChange(true)}
    >
      {label}
    </Button>
    <Drawer
      isOpen={opened}
      onCloseModal={() => onOpenChange(false)}
      closesOnBack
      className="flex flex-col"
    >
      <div className="flex-1 px-6 py-5">
        <OverlayTitle className="mb-6 pr-12">{title}</OverlayTitle>
        {children}
      </div>
      <div className="sticky bottom-0 flex flex-wrap gap-2 border-t border-neutral-lighter bg-white px-4 py-4 sm:gap-3 sm:px-6">
        <Button variant="ghost" color="neutral" onClick={onReset} className="mr-auto">
          {resetText}
        </Button>
        <Button variant="stroke" color="neutral" onClick={() => onOpenChange(false)}>
          {cancelText}
        </Button>
        <Button type="submit" form={formId}>
          {submitText}
        </Button>
      </div>
    </Drawer>
  </>
);
