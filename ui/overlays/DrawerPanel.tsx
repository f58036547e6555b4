/*
 * Fits a side panel into a ModalLayer by translating the drawer's props into the layer's. A
 * request to close goes to onCloseModal, and the panel stays until the caller sets isOpen to
 * false.
 */
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KeyboardScrollContainer } from "../keyboard/KeyboardScrollContainer";
import { CloseButton } from "./CloseButton";
import type { DrawerProps } from "./Drawer";
import { ModalLayer } from "./ModalLayer";
import { usePortal } from "./usePortal";
import "./drawer.css";

/**
 * With both hideBackButton and disableBackgroundClick set, the children have to offer a way to
 * close.
 */
const DrawerPanel = ({
  isOpen,
  onCloseModal,
  hideBackButton = false,
  disableBackgroundClick = false,
  closesOnBack = false,
  className,
  rootClassName,
  label,
  children,
}: DrawerProps) => {
  const { t } = useTranslation("common");
  // Tells the layer which element to render into.
  const container = usePortal();

  return (
    <ModalLayer
      opened={isOpen}
      onOpenChange={onCloseModal}
      persistent={disableBackgroundClick}
      closesOnBack={closesOnBack}
      container={container}
      backdropClassName={cn("drawer-backdrop", rootClassName)}
      viewportClassName="justify-end"
      className="drawer"
      aria-label={label ?? t("common:drawer.label")}
    >
      {!hideBackButton && (
        <div className="drawer__close">
          <CloseButton />
        </div>
      )}
      <KeyboardScrollContainer
        className={cn(
          "h-full w-full overflow-y-auto overscroll-contain bg-white select-text md:w-120",
          className,
        )}
      >
        {children}
      </KeyboardScrollContainer>
    </ModalLayer>
  );
};

/**
 * Loaded through import() in Drawer, so the panel's code and styles stay out of the modules that
 * only use Drawer.
 */
export default DrawerPanel;
