/*
 * Joins a toolbar button and a dropdown menu into one tool whose entries run the callbacks they
 * were given. It holds no editor state: the callers work out which entry is current and pass fresh
 * items on each render.
 */
import type { Editor } from "@tiptap/react";
import type { ReactNode } from "react";
import { cn } from "../../cn";
import { KitIcon, type KitIconName } from "../../icons/KitIcon";
import {
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuTrigger,
} from "../../overlays/DropdownMenu";
import { returnToText } from "./returnToText";
import { ToolButton } from "./ToolButton";

interface ToolMenuItem {
  icon: KitIconName;
  /**
   * Also the React key, so labels must differ within one menu.
   */
  label: string;
  current: boolean;
  onSelect: () => void;
}

interface ToolMenuProps {
  editor: Editor;
  label: string;
  icon?: KitIconName;
  active?: boolean;
  className?: string;
  items: ToolMenuItem[];
  children?: ReactNode;
}

/**
 * The button is rendered as the menu's trigger, so both are one element. When the menu closes,
 * returnToText decides where the focus goes.
 */
export const ToolMenu = ({ editor, items, children, ...button }: ToolMenuProps) => (
  <DropdownMenu>
    <ToolButton opens render={<DropdownMenuTrigger />} {...button}>
      {children}
    </ToolButton>
    <DropdownMenuContent className="w-80" sideOffset={8} finalFocus={returnToText(editor)}>
      {items.map(({ icon, label, current, onSelect }) => (
        <DropdownMenuItem
          key={label}
          aria-current={current || undefined}
          onSelect={onSelect}
          className={cn("gap-2 text-body font-semibold", current && "text-primary-dark")}
        >
          <KitIcon name={icon} size={16} />
          {label}
        </DropdownMenuItem>
      ))}
    </DropdownMenuContent>
  </DropdownMenu>
);
