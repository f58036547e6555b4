/*
 * Wraps a block's content in a section twelve columns wide or less and gives it a title row with
 * one action. The company's hide flags take it off ranges of screen widths, and the user mode
 * picks between link and edit button. Hiding is done by CSS alone: the children of a hidden block
 * still render.
 */
import { useId, type ReactElement, type ReactNode } from "react";
import { useUserModeContext } from "../../../core/graphql/UserModeContext";
import { cn } from "../../../ui/cn";
import { Text } from "../../../ui/text/Text";
import type { HomeViewBlockFragment } from "./HomePage.generated";

export interface HomeBlockProps {
  config: HomeViewBlockFragment;
  className?: string;
}

interface HomeViewBlockProps extends HomeBlockProps {
  title?: string;
  /** Leads to the full list. */
  cta?: ReactElement;
  /** Takes the place of that link for administrators. */
  editButton?: ReactElement;
  width?: { tablet: keyof typeof tabletWidths; desktop: keyof typeof desktopWidths };
  hiddenTitleMobile?: boolean;
  children: ReactNode;
}

const tabletWidths = { 1: "sm:col-span-6", 2: "sm:col-span-12" };
/**
 * The keys are names and not a scale: 3 spans four columns, so it is narrower than 2, which spans
 * six.
 */
const desktopWidths = {
  1: "lg:col-span-3",
  2: "lg:col-span-6",
  3: "lg:col-span-4",
  4: "lg:col-span-12",
};

/** The frame of each block of the home page; a company may name it, and hide it on some devices. */
export const HomeViewBlock = ({
  config: { label, hideOnMobile, hideOnTablet, hideOnDesktop },
  title,
  cta,
  editButton,
  width = { tablet: 2, desktop: 4 },
  hiddenTitleMobile = false,
  className,
  children,
}: HomeViewBlockProps) => {
  const { isUserMode } = useUserModeContext();
  // Several blocks stand on one page, so the id that ties a section to its heading is made per
  // instance.
  const titleId = useId();
  // A null label gives way to the block's own title, but an empty one doesn't: it leaves out the
  // title row, and with it the link and the edit button.
  const shownTitle = label ?? title;
  return (
    <section
      aria-labelledby={shownTitle ? titleId : undefined}
      className={cn(
        "col-span-12 flex min-w-0 flex-col gap-3 md:gap-4",
        tabletWidths[width.tablet],
        desktopWidths[width.desktop],
        hideOnMobile && "max-sm:hidden",
        hideOnTablet && "sm:max-lg:hidden",
        hideOnDesktop && "lg:hidden",
        className,
      )}
    >
      {shownTitle && (
        <div
          className={cn(
            "flex min-h-9 flex-wrap items-center justify-between gap-x-3",
            hiddenTitleMobile && "max-md:hidden",
          )}
        >
          <Text
            type="heading-3"
            as="h2"
            id={titleId}
            className="min-w-28 flex-1 wrap-anywhere md:heading-2"
          >
            {shownTitle}
          </Text>
          {(isUserMode || !editButton) && cta}
          {!isUserMode && editButton}
        </div>
      )}
      {children}
    </section>
  );
};
