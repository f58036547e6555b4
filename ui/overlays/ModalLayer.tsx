import { Dialog } from "@base-ui/react/dialog";
import { type ComponentProps, type ReactNode, useRef, useState } from "react";
import { LayerWorkContext } from "../../core/session/unsaved";
import { cn } from "../cn";
import { CloseQuestion } from "./CloseQuestion";
import { firstFocus } from "./firstFocus";
import { coverOnLeave } from "../coverOnLeave";
import { EnclosingLayerContext, useLayer } from "./layers";
import { useBackCloses } from "./useBackCloses";
import "./modalLayer.css";

export interface ModalLayerProps extends Pick<
  ComponentProps<typeof Dialog.Popup>,
  "role" | "aria-label"
> {
  opened: boolean;
  onOpenChange: (opened: boolean) => void;
  /** Neither Escape nor a press beside the panel closes it. */
  persistent?: boolean;
  /** Back closes it too. Not for what the address opens: there, Back already does. */
  closesOnBack?: boolean;
  /**
   * What has the focus first. When not given, a form's first field, or else the panel itself, as in one
   * that nobody asked for and that must be answered. False leaves the focus alone.
   */
  initialFocus?: ComponentProps<typeof Dialog.Popup>["initialFocus"];
  container?: HTMLElement;
  backdropClassName?: string | undefined;
  viewportClassName?: string;
  className?: string;
  children: ReactNode;
}

/** What dialogs and drawers have in common: backdrop, focus, page lock, and who is in front. */
export const ModalLayer = ({
  opened,
  onOpenChange,
  persistent = false,
  closesOnBack = !persistent,
  initialFocus,
  container,
  backdropClassName,
  viewportClassName,
  className,
  children,
  ...props
}: ModalLayerProps) => {
  const { order, zIndex, takesEscape } = useLayer(opened);
  const popup = useRef<HTMLDivElement>(null);
  const [work] = useState(() => ({ unsaved: new Set<object>(), sending: new Set<object>() }));
  const [isAsking, setIsAsking] = useState(false);
  // What was being saved has closed it meanwhile: it opens again without the question.
  if (!opened && isAsking) setIsAsking(false);
  const hasUnsaved = () => work.unsaved.size > 0;
  useBackCloses(
    opened && closesOnBack,
    () => {
      if (work.sending.size) return;
      if (hasUnsaved()) setIsAsking(true);
      else onOpenChange(false);
    },
    hasUnsaved,
  );

  return (
    <Dialog.Root
      open={opened}
      // The layers lock the page themselves: they also count those that aren't nested.
      modal="trap-focus"
      disablePointerDismissal={persistent}
      onOpenChange={(next, details) => {
        const { reason } = details;
        if (reason === "escape-key" && (!takesEscape(details.event) || persistent))
          details.cancel();
        else if (work.sending.size) details.cancel();
        else if (hasUnsaved() && (reason === "escape-key" || reason === "outside-press")) {
          details.cancel();
          setIsAsking(true);
        } else onOpenChange(next);
      }}
    >
      <Dialog.Portal container={container}>
        <Dialog.Backdrop
          forceRender
          className={cn("modal-backdrop", backdropClassName)}
          style={{ zIndex }}
        />
        <Dialog.Viewport
          ref={opened ? coverOnLeave : undefined}
          className={cn("modal-viewport", viewportClassName)}
          style={{ zIndex }}
        >
          <Dialog.Popup
            ref={popup}
            initialFocus={initialFocus ?? (persistent ? popup : () => firstFocus(popup.current))}
            className={cn("modal-popup", className)}
            {...props}
          >
            <EnclosingLayerContext value={order}>
              <LayerWorkContext value={work}>{children}</LayerWorkContext>
              <CloseQuestion
                opened={isAsking}
                onStay={() => setIsAsking(false)}
                onClose={() => {
                  setIsAsking(false);
                  onOpenChange(false);
                }}
              />
            </EnclosingLayerContext>
          </Dialog.Popup>
        </Dialog.Viewport>
      </Dialog.Portal>
    </Dialog.Root>
  );
};
