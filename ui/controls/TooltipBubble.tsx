import { Tooltip } from "@base-ui/react/tooltip";
import type { RefObject } from "react";
import { patientLazy } from "../../core/timing/patientLazy";
import { cn } from "../cn";
import { Text } from "../text/Text";

// Few tips hold markup: the others do without the sanitiser.
const SafeHtml = patientLazy(async () => ({
  default: (await import("../html/SafeHtml")).SafeHtml,
}));

export interface TooltipBubbleProps {
  id?: string;
  title?: string | undefined;
  label?: string | undefined;
  /** Takes the place of the label, as markup. What could run is taken out. */
  labelDangerouslySetInnerHTML?: string | undefined;
  placement?: "top" | "right" | "bottom" | "bottom-start" | "left";
  /** A press inside it leaves it open. */
  clickable?: boolean;
  /** A fixed place in the window, instead of beside the anchor. */
  position?: { x: number; y: number };
  innerClassname?: string;
  anchor: RefObject<HTMLElement | null>;
  open: boolean;
  onClose: () => void;
}

const TooltipBubble = ({
  id,
  title,
  label,
  labelDangerouslySetInnerHTML: html,
  placement = "right",
  clickable = false,
  position,
  innerClassname,
  anchor,
  open,
  onClose,
}: TooltipBubbleProps) => (
  <Tooltip.Root
    open={open}
    onOpenChange={(next, { reason, event }) => {
      const pressed = reason === "outside-press" && event.target;
      const onAnchor = pressed instanceof Node && anchor.current?.contains(pressed);
      if (!next && !onAnchor) onClose();
    }}
  >
    <Tooltip.Portal>
      <Tooltip.Positioner
        side={placement === "bottom-start" ? "bottom" : placement}
        align={placement === "bottom-start" ? "start" : "center"}
        sideOffset={8}
        collisionPadding={12}
        anchor={
          position
            ? { getBoundingClientRect: () => new DOMRect(position.x, position.y, 0, 0) }
            : anchor
        }
        className="z-50"
      >
        <Tooltip.Popup
          id={id}
          role="tooltip"
          // Portals hand their events to the React parents: a press here is not one on the card below.
          onClick={(event) => event.stopPropagation()}
          onPointerDown={(event) => {
            event.stopPropagation();
            if (!clickable) onClose();
          }}
          className={cn(
            "max-w-72 rounded-lg border border-neutral-lighter bg-white px-3 py-2 shadow-lg",
            "transition data-ending-style:scale-95 data-ending-style:opacity-0 data-starting-style:scale-95 data-starting-style:opacity-0",
            innerClassname,
          )}
        >
          {title && (
            <Text type="caption" bold>
              {title}
            </Text>
          )}
          {html ? (
            <SafeHtml html={html} className="text-caption text-neutral-dark" />
          ) : (
            label && (
              <Text type="caption" className="whitespace-pre-line text-neutral-dark">
                {label}
              </Text>
            )
          )}
        </Tooltip.Popup>
      </Tooltip.Positioner>
    </Tooltip.Portal>
  </Tooltip.Root>
);

export default TooltipBubble;
