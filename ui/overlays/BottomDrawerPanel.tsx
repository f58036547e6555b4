/*
 * Connects a Base UI drawer to the application's stack of layers. The caller owns the open state:
 * Escape, a swipe, the close button and Back all end in onOpenChange, and the drawer goes when
 * opened turns false. useLayer supplies the z-index that backdrop and viewport share, and the
 * order that is passed down to overlays opened from within.
 */
import { Drawer } from "@base-ui/react/drawer";
import { useRef } from "react";
import { cn } from "../cn";
import { coverOnLeave } from "../coverOnLeave";
import { KeyboardScrollContainer } from "../keyboard/KeyboardScrollContainer";
import type { BottomDrawerProps } from "./BottomDrawer";
import { CloseButton } from "./CloseButton";
import { EnclosingLayerContext, useLayer } from "./layers";
import { OverlayTitle } from "./OverlayTitle";
import { useBackCloses } from "./useBackCloses";
import "./modalLayer.css";
import "./bottomDrawer.css";

const BottomDrawerPanel = ({
  opened,
  onOpenChange,
  title,
  description,
  hideHeader = false,
  initialFocus,
  className,
  children,
}: BottomDrawerProps) => {
  const { order, zIndex, takesEscape } = useLayer(opened);
  const popup = useRef<HTMLDivElement>(null);
  // Back is no event of the drawer library, so it needs its own way to the caller.
  useBackCloses(opened, () => onOpenChange(false));

  // The coverOnLeave ref is attached only while the drawer is open. When opened turns false, React
  // detaches it at once, though the element may remain for the closing animation. forceRender
  // draws the backdrop even when the drawer is nested in another dialog.
  return (
    <Drawer.Root
      open={opened}
      modal="trap-focus"
      onOpenChange={(next, details) => {
        // An Escape that this layer may not take is cancelled, so the library drops the change and
        // the caller hears nothing. Without this, one key press could close a layer beneath the
        // one it was meant for.
        if (details.reason === "escape-key" && !takesEscape(details.event)) details.cancel();
        else onOpenChange(next);
      }}
    >
      <Drawer.Portal>
        <Drawer.Backdrop
          forceRender
          className="modal-backdrop bottom-drawer-backdrop"
          style={{ zIndex }}
        />
        <Drawer.Viewport
          ref={opened ? coverOnLeave : undefined}
          className="modal-viewport items-end justify-center"
          style={{ zIndex }}
        >
          <Drawer.Popup
            ref={popup}
            initialFocus={initialFocus ?? popup}
            className={cn("modal-popup bottom-drawer", className)}
          >
            <EnclosingLayerContext value={order}>
              <span className="bottom-drawer__handle" />
              <header className={cn(hideHeader ? "sr-only" : "flex items-center gap-4 px-5 pb-2")}>
                <OverlayTitle className="min-w-0 flex-1">{title}</OverlayTitle>
                {!hideHeader && <CloseButton />}
              </header>
              {description && (
                <Drawer.Description className="sr-only">{description}</Drawer.Description>
              )}
              <KeyboardScrollContainer className="bottom-drawer__body">
                <Drawer.Content className="h-full">{children}</Drawer.Content>
              </KeyboardScrollContainer>
            </EnclosingLayerContext>
          </Drawer.Popup>
        </Drawer.Viewport>
      </Drawer.Portal>
    </Drawer.Root>
  );
};

export default BottomDrawerPanel;
