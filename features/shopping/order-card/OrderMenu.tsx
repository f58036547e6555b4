import type { ReactNode } from "react";
import { cn } from "../../../ui/cn";
import { Button, type ButtonProps } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuTrigger,
} from "../../../ui/overlays/DropdownMenu";

interface OrderMenuProps {
  isOpen: boolean;
  onOpenChange: (open: boolean) => void;
  button: ButtonProps;
  /** Of the drawer. */
  title: ReactNode;
  align?: "end" | "start";
  /** Of the dropdown menu. */
  className?: string;
  loading: boolean;
  /** Draws the entries, for a drawer or for a dropdown menu. */
  children: (isDrawer: boolean) => ReactNode;
}

const waiting = (
  <output className="flex justify-center p-4">
    <Loader size="medium" />
  </output>
);

/** A button whose menu drops down, or rises from the bottom of a phone. */
export const OrderMenu = ({
  isOpen,
  onOpenChange,
  button,
  title,
  align = "end",
  className,
  loading,
  children,
}: OrderMenuProps) => {
  const isWide = useMediaWidth("tablet");
  const trigger: ButtonProps = {
    size: "small",
    iconRight: "ChevronDownOutline",
    ...button,
    className: cn(
      "[&_.button__icon-right]:transition-transform",
      isOpen && "[&_.button__icon-right]:rotate-180",
      button.className,
    ),
  };

  if (isWide)
    return (
      <DropdownMenu open={isOpen} onOpenChange={onOpenChange}>
        <DropdownMenuTrigger render={<Button {...trigger} />} />
        <DropdownMenuContent align={align} sideOffset={8} className={className}>
          {loading ? waiting : children(false)}
        </DropdownMenuContent>
      </DropdownMenu>
    );
  return (
    <>
      <Button
        {...trigger}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => onOpenChange(!isOpen)}
      />
      <BottomDrawer opened={isOpen} onOpenChange={onOpenChange} title={title}>
        <div className="flex flex-col gap-2 pb-4">{loading ? waiting : children(true)}</div>
      </BottomDrawer>
    </>
  );
};
