/*
 * Lays out a dialog's title, description and children within a ModalLayer, which gets the open
 * state, focus and role through the remaining props. The header stands outside the scroll
 * container, so title and close button stay in place while a long body scrolls. A hidden
 * description is still rendered, as screen readers need it.
 */
import { Dialog } from "@base-ui/react/dialog";
import { cn } from "../cn";
import { KeyboardScrollContainer } from "../keyboard/KeyboardScrollContainer";
import { Text } from "../text/Text";
import { CloseButton } from "./CloseButton";
import type { DialogProps } from "./Dialog";
import { ModalLayer } from "./ModalLayer";
import { OverlayTitle } from "./OverlayTitle";
import "./dialog.css";

/**
 * Without closable only the button goes. Other ways to close depend on persistent, which is passed
 * on to the layer.
 */
const DialogPanel = ({
  title,
  description,
  descriptionHidden = false,
  closable = true,
  className,
  children,
  ...props
}: DialogProps) => (
  <ModalLayer viewportClassName="dialog-viewport" className={cn("dialog", className)} {...props}>
    <header className="flex items-start gap-4 px-6 pt-6">
      <OverlayTitle className="min-w-0 flex-1 wrap-break-word">{title}</OverlayTitle>
      {closable && (
        <div className="-mt-1 -mr-2">
          <CloseButton />
        </div>
      )}
    </header>
    <KeyboardScrollContainer className="dialog__body">
      {description && (
        <Dialog.Description
          className={descriptionHidden ? "sr-only" : undefined}
          render={<Text as="div" className="mb-4 text-neutral-dark" />}
        >
          {description}
        </Dialog.Description>
      )}
      {children}
    </KeyboardScrollContainer>
  </ModalLayer>
);

export default DialogPanel;
