import { useState } from "react";
import { useTranslation } from "react-i18next";
import { lateComponent } from "../../core/timing/lateComponent";
import { whenIdle } from "../../core/timing/whenIdle";
import { cn } from "../../ui/cn";
import { NimoAvatarDrawer } from "../../ui/pictures/pictures";
import { useKeyboardShown } from "../phone/useKeyboardShown";
import { DraggableBottomDrawer } from "./DraggableBottomDrawer";

// Only its edge is seen with the first screen.
const MascotDrawerContent = lateComponent(async () => {
  await whenIdle();
  return (await import("./MascotDrawerContent")).MascotDrawerContent;
});

/** On phones the mascot looks over the page's edge, and brings up what wide screens show beside it. */
export const MascotDrawer = () => {
  const { t } = useTranslation("auth");
  const [wasOpened, setWasOpened] = useState(false);
  const isKeyboardOpen = useKeyboardShown();

  if (isKeyboardOpen) return null;
  return (
    <DraggableBottomDrawer
      drawerHeight={506}
      initOffsetY={436}
      label={t("components.OnboardingCarousel.label")}
      onOpenChange={(isOpen) => isOpen && setWasOpened(true)}
      className={cn(!wasOpened && "mascot-drawer--waiting")}
      handle={
        <span className="relative block">
          <img
            src={NimoAvatarDrawer}
            alt={t("components.OnboardingCarousel.mascot")}
            width={80}
            height={80}
            draggable={false}
            className="absolute bottom-2 left-1/2 -translate-x-1/2 [@media(height<40rem)]:hidden"
          />
          <svg
            viewBox="0 0 390 40"
            preserveAspectRatio="none"
            className="mascot-drawer__wave relative"
          >
            <path fill="currentColor" d="M0 22C60 2 110 2 195 18S330 36 390 12V40H0Z" />
          </svg>
        </span>
      }
    >
      <div className="flex h-full flex-col justify-between gap-4 overflow-y-auto bg-primary px-5 pt-9 pb-5 text-on-primary">
        <MascotDrawerContent />
      </div>
    </DraggableBottomDrawer>
  );
};
