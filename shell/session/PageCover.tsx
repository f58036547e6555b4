import { useLayoutEffect, useRef, type ComponentProps } from "react";
import { createPortal } from "react-dom";
import { FullPage } from "../../frame/errors/FullPage";

type PageCoverProps = Pick<ComponentProps<"dialog">, "aria-label" | "aria-labelledby" | "children">;

/** Hides a page, without losing what was written in it. */
export const PageCover = ({ children, ...name }: PageCoverProps) => {
  const dialog = useRef<HTMLDialogElement>(null);
  // The browser's own layer: whatever floats over the page lies below it, out of reach.
  const open = () => dialog.current?.showModal();
  useLayoutEffect(() => {
    const element = dialog.current;
    open();
    // Gives the focus back to where it was.
    return () => element?.close();
  }, []);

  // An open dialog hides the application itself from screen readers.
  return createPortal(
    <dialog
      {...name}
      ref={dialog}
      className="size-full max-h-none max-w-none text-inherit"
      closedby="none"
      // Older browsers close it with Escape all the same.
      onClose={open}
    >
      <FullPage className="gap-4">{children}</FullPage>
    </dialog>,
    document.body,
  );
};
