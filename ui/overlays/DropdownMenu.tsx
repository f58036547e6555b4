import { Menu } from "@base-ui/react/menu";
import { createContext, use, type ComponentProps } from "react";
import { cn } from "../cn";
import { coverPress } from "../coverOnLeave";
import { takeFocus } from "../takeFocus";
import "./floatingPanel.css";

const OpensAtOnceContext = createContext(false);

export const DropdownMenu = (props: ComponentProps<typeof Menu.Root>) => (
  <OpensAtOnceContext value={props.defaultOpen ?? false}>
    <Menu.Root modal={false} {...props} />
  </OpensAtOnceContext>
);

/** Draws the caller's own button: `render={<Button />}`. */
export const DropdownMenuTrigger = (props: ComponentProps<typeof Menu.Trigger>) => (
  // It has taken the place of the button that was pressed, where the focus belongs afterwards.
  <Menu.Trigger ref={use(OpensAtOnceContext) ? takeFocus : undefined} {...props} />
);
const DropdownMenuPortal = Menu.Portal;

type Classes = { className?: string };

type ContentProps = Omit<ComponentProps<typeof Menu.Popup>, "className"> &
  Pick<ComponentProps<typeof Menu.Positioner>, "align" | "side" | "sideOffset"> &
  Classes;

export const DropdownMenuContent = ({
  align = "start",
  side = "bottom",
  sideOffset = 12,
  className,
  ...props
}: ContentProps) => (
  <DropdownMenuPortal>
    <Menu.Positioner
      align={align}
      side={side}
      sideOffset={sideOffset}
      collisionPadding={8}
      className="z-50"
    >
      <Menu.Popup className={cn("floating-panel min-w-32 p-1", className)} {...props} />
    </Menu.Positioner>
  </DropdownMenuPortal>
);

type ItemEvent = Parameters<NonNullable<ComponentProps<typeof Menu.Item>["onClick"]>>[0];

export type DropdownMenuItemProps = Omit<
  ComponentProps<typeof Menu.Item>,
  "className" | "label" | "onClick" | "onSelect"
> &
  Classes & {
    /** `event.preventDefault()` keeps the menu open. */
    onSelect?: (event: ItemEvent) => void;
    /** What typing finds it by, when its own text isn't right. */
    textValue?: string;
    /** Lines up with the entries that have an icon. */
    inset?: boolean;
  };

export const DropdownMenuItem = ({
  onSelect,
  textValue,
  inset = false,
  className,
  ...props
}: DropdownMenuItemProps) => (
  <Menu.Item
    {...(textValue && { label: textValue })}
    onClick={(event) => {
      onSelect?.(event);
      if (event.defaultPrevented) event.preventBaseUIHandler();
      else coverPress(event);
    }}
    className={cn("menu-item", inset && "pl-8", className)}
    {...props}
  />
);

export const DropdownMenuSeparator = ({
  className,
  ...props
}: Omit<ComponentProps<typeof Menu.Separator>, "className"> & Classes) => (
  <Menu.Separator className={cn("-mx-1 my-1 h-px bg-neutral-lighter", className)} {...props} />
);
