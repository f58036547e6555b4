import type { ComponentProps } from "react";
import { cn } from "../cn";
import { DropdownMenuItem, type DropdownMenuItemProps } from "./DropdownMenu";

/** The larger entry of the user menus, which begins with a MenuIconTile. */
export const DropdownMenuEntry = ({ className, ...props }: DropdownMenuItemProps) => (
  <DropdownMenuItem className={cn("menu-item--entry", className)} {...props} />
);

export const MenuIconTile = ({ className, ...props }: Omit<ComponentProps<"img">, "alt">) => (
  <span className="grid size-10 shrink-0 place-items-center rounded-lg bg-neutral-lightest p-2">
    <img alt="" className={cn("size-6 object-contain", className)} {...props} />
  </span>
);
