/*
 * Draws the previous and next buttons over the edges of a carousel. Both take their scroll
 * function and whether there is anything left to scroll to from the carousel's context, and share
 * one strip for the looks.
 */
import type { ComponentProps } from "react";
import { useTranslation } from "react-i18next";
import { cn } from "../cn";
import { KitIcon } from "../icons/KitIcon";
import { useCarousel } from "./CarouselContext";

/**
 * `type` and `onClick` are left out because `Edge` spreads the remaining props after its own,
 * where they would replace them.
 */
type ArrowProps = Omit<ComponentProps<"button">, "children" | "type" | "onClick">;

/**
 * `className` goes to the strip, the other button props to the button. The strip lets pointers
 * through to the slides, and only the button takes them. Without `canScroll` it is both hidden and
 * disabled.
 */
interface EdgeProps extends ArrowProps {
  side: "left" | "right";
  label: string;
  canScroll: boolean;
  scroll: () => void;
}

/** A strip over the carousel's edge that fades its slides out and holds the arrow. */
const Edge = ({ side, label, canScroll, scroll, className, ...props }: EdgeProps) => (
  <div
    className={cn(
      "pointer-events-none absolute inset-y-0 z-10 flex items-center from-white to-transparent px-2 transition-opacity",
      side === "left" ? "-left-2 bg-linear-to-r pr-6" : "-right-2 bg-linear-to-l pl-6",
      // Fingers swipe instead where the screen is small.
      "pointer-coarse:max-md:hidden",
      !canScroll && "invisible opacity-0",
      className,
    )}
  >
    <button
      type="button"
      disabled={!canScroll}
      onClick={scroll}
      className="pointer-events-auto grid size-8 place-items-center rounded-full bg-white shadow-md hover:shadow-lg"
      {...props}
    >
      <KitIcon name={side === "left" ? "ChevronLeftOutline" : "ChevronRightOutline"} />
      <span className="sr-only">{label}</span>
    </button>
  </div>
);

/**
 * The label is read by screen readers only, as the button shows just an icon.
 */
export const CarouselPrevious = (props: ArrowProps) => {
  const { t } = useTranslation("common");
  const { canScrollPrev, scrollPrev } = useCarousel();
  return (
    <Edge
      side="left"
      label={t("carousel.previous")}
      canScroll={canScrollPrev}
      scroll={scrollPrev}
      {...props}
    />
  );
};

export const CarouselNext = (props: ArrowProps) => {
  const { t } = useTranslation("common");
  const { canScrollNext, scrollNext } = useCarousel();
  return (
    <Edge
      side="right"
      label={t("carousel.next")}
      canScroll={canScrollNext}
      scroll={scrollNext}
      {...props}
    />
  );
};
