/*
 * Shows a button with a menu of entries: a dropdown on wide screens, a bottom drawer on narrow
 * ones. Whether it is open is held by the caller, and the menu asks for a change through
 * onOpenChange. The code of the dropdown is loaded apart and mounted from the first opening on, so
 * until then a wide screen has a plain button. Both forms draw the same entries, and a loader in
 * their place while loading is true.
 */
import { Suspense, useState, type ReactNode } from "react";
import { patientLazy } from "../../../core/timing/patientLazy";
import { cn } from "../../../ui/cn";
import { Button, type ButtonProps } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { useMediaWidth } from "../../../ui/hooks/useMediaWidth";
import type { KitIconName } from "../../../ui/icons/KitIcon";
import { BottomDrawer } from "../../../ui/overlays/BottomDrawer";
import { OrderDrawerEntry } from "./OrderDrawerEntry";

/**
 * Shared by the lazy component and the preload, so both ask for the same module and a finished
 * import is reused.
 */
const loadDropdown = () => import("./OrderMenuDropdown");
const OrderMenuDropdown = patientLazy(loadDropdown);

/**
 * One entry for either form. The key tells entries apart between renders, so it has to be unique
 * within a menu.
 */
export interface OrderMenuEntry {
  key: string;
  icon: KitIconName;
  label: ReactNode;
  /** Makes it a switch, which leaves the menu open. */
  checked?: boolean;
  disabled?: boolean;
  onSelect: () => void;
}

export interface OrderMenuProps {
  isOpen: boolean;
  onOpenChange: (open: boolean) => void;
  button: ButtonProps;
  entries: readonly OrderMenuEntry[];
  loading: boolean;
  align?: "end" | "start";
  /** Of the dropdown menu. */
  className?: string;
}

/**
 * Also the fallback while the note's form loads, in OrderCartComment.
 */
export const menuLoader = (
  <output className="flex justify-center p-4">
    <Loader size="medium" />
  </output>
);

/** A button whose menu drops down, or rises from the bottom of a phone. */
export const OrderMenu = ({ title, ...menu }: OrderMenuProps & { title: ReactNode }) => {
  const { isOpen, onOpenChange, entries, loading } = menu;
  const isWide = useMediaWidth("tablet");
  // Never set back, so the dropdown stays mounted after it has closed.
  const [isUsed, setIsUsed] = useState(false);
  // Set during render, which makes React render again at once, before the browser paints. Without
  // the check of isUsed this would repeat without end.
  if (isOpen && !isUsed) setIsUsed(true);

  // The caller's button may replace the size and the right icon, while its className is added to
  // the one that turns the icon.
  const button: ButtonProps = {
    size: "small",
    iconRight: "ChevronDownOutline",
    ...menu.button,
    className: cn(
      "[&_.button__icon-right]:transition-transform",
      isOpen && "[&_.button__icon-right]:rotate-180",
      menu.button.className,
    ),
  };

  if (isWide) {
    // Pointing at the button or focusing it starts the loading before the press. A failure is
    // dropped here, as opening the menu asks for the module again.
    const preload = () => void loadDropdown().catch(() => {});
    const trigger = (
      <Button
        {...button}
        aria-haspopup="menu"
        onPointerEnter={preload}
        onFocus={preload}
        onClick={() => onOpenChange(true)}
      />
    );
    if (!isUsed) return trigger;
    // The fallback is the same button, so it stays in its place while the dropdown's code arrives.
    return (
      <Suspense fallback={trigger}>
        <OrderMenuDropdown {...menu} button={button} />
      </Suspense>
    );
  }
  return (
    <>
      <Button
        {...button}
        aria-haspopup="dialog"
        aria-expanded={isOpen}
        onClick={() => onOpenChange(!isOpen)}
      />
      <BottomDrawer opened={isOpen} onOpenChange={onOpenChange} title={title}>
        <div className="flex flex-col gap-2 pb-4">
          {loading
            ? menuLoader
            : entries.map(({ key, icon, label, checked, disabled, onSelect }) => (
                <OrderDrawerEntry
                  key={key}
                  icon={icon}
                  aria-pressed={checked}
                  disabled={disabled}
                  onClick={onSelect}
                >
                  {label}
                </OrderDrawerEntry>
              ))}
        </div>
      </BottomDrawer>
    </>
  );
};
