/*
 * Draws a round button with a left or right chevron, whose spoken name is translated from the
 * "common" namespace. Both follow from the direction alone; moving the carousel is left to the
 * caller's onClick, which arrives with the other button props.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";

/**
 * The type is left out because the remaining props are spread after type="button" and could
 * otherwise replace it.
 */
interface CarouselArrowButtonProps extends Omit<ComponentProps<"button">, "type" | "children"> {
  direction: "left" | "right";
}

/** Disabled, at an end of the carousel, it fades away but keeps its place. */
export const CarouselArrowButton = ({
  direction,
  className,
  ...props
}: CarouselArrowButtonProps) => {
  const { t } = useTranslation("common");
  return (
    <button
      type="button"
      aria-label={direction === "left" ? t("carousel.previous") : t("carousel.next")}
      className={cn(
        "inline-grid size-10 shrink-0 place-items-center rounded-full border border-neutral-lighter bg-white text-neutral-darkest shadow-md transition hover:shadow-lg active:scale-95 disabled:opacity-0",
        className,
      )}
      {...props}
    >
      <KitIcon name={direction === "left" ? "ChevronLeftOutline" : "ChevronRightOutline"} />
    </button>
  );
};
