/*
 * Joins the bell to its drop-down panel and holds whether that is open. The panel is mounted only
 * while open, so it starts afresh each time, and its code is loaded separately from the bell's.
 */
import { Suspense, useId, useRef, useState } from "react";
import type { MiniNotificationCenterButtonFragment } from "../../core/graphql/RootIndex.generated";
import { patientLazy } from "../../core/timing/patientLazy";
import { NotificationBellButton } from "./NotificationBellButton";

const MiniNotificationCenter = patientLazy(() => import("./MiniNotificationCenter"));

interface MiniNotificationCenterButtonProps {
  viewer: MiniNotificationCenterButtonFragment;
  isBackgroundDark?: boolean;
  variant?: "default" | "black";
}

/** The desktop header's bell, with the latest notifications under it. */
export const MiniNotificationCenterButton = ({
  viewer,
  ...look
}: MiniNotificationCenterButtonProps) => {
  const [isOpen, setIsOpen] = useState(false);
  const box = useRef<HTMLDivElement>(null);
  // Takes the focus back after Escape, when the panel and whatever had the focus in it disappear.
  const bell = useRef<HTMLButtonElement>(null);
  // The bell refers to this id only while the panel is open, since no element has it otherwise.
  const panelId = useId();
  const close = () => setIsOpen(false);

  return (
    <div
      ref={box}
      role="presentation"
      className="relative"
      onKeyDown={({ key }) => {
        if (key !== "Escape" || !isOpen) return;
        close();
        bell.current?.focus();
      }}
      onBlur={({ relatedTarget }) => {
        // The box holds both bell and panel, so moving the focus between them closes nothing.
        // Without a relatedTarget the focus went to no other element, as when the window loses it,
        // and the panel stays.
        if (relatedTarget && !box.current?.contains(relatedTarget)) close();
      }}
    >
      <NotificationBellButton
        ref={bell}
        viewer={viewer}
        aria-expanded={isOpen}
        aria-controls={isOpen ? panelId : undefined}
        onClick={() => setIsOpen(!isOpen)}
        {...look}
      />
      {isOpen && (
        <Suspense fallback={null}>
          <MiniNotificationCenter
            id={panelId}
            // A press on the bell closes by itself.
            onClickOutside={({ target }) => {
              // Without this test the press would close the panel and the click that follows would
              // open it again.
              if (!bell.current?.contains(target as Node)) close();
            }}
            onNotificationClick={close}
            onSeeAllClick={close}
          />
        </Suspense>
      )}
    </div>
  );
};
