/*
 * Renders all given drawings at once and leaves it to CSS classes to show the one that suits the
 * page's width, so no script has to measure it.
 */
import type { ReactNode } from "react";
import { cn } from "../cn";
import { ContentLoader, type ContentLoaderProps } from "./ContentLoader";

const steps = ["sm", "md", "lg", "xl"] as const;
type Step = (typeof steps)[number];

interface Drawing {
  contentLoader?: ContentLoaderProps;
  /** SVG shapes. */
  children?: ReactNode;
}

const shownFrom = {
  sm: "block",
  md: "hidden md:block",
  lg: "hidden lg:block",
  xl: "hidden xl:block",
};
/**
 * Written out in full, since Tailwind finds only whole class names in the source.
 */
const hiddenFrom = { sm: "", md: "md:hidden", lg: "lg:hidden", xl: "xl:hidden" };

/** One placeholder for each width of the page, each shown until the next one given takes over. */
export const ResponsiveSkeleton = (drawings: Partial<Record<Step, Drawing>>) => {
  const given = steps.filter((step) => drawings[step]);
  return given.map((step, i) => {
    // With sm and lg given, sm gets "lg:hidden" and so covers the md widths too.
    const next = given[i + 1];
    return (
      <ContentLoader
        key={step}
        {...drawings[step]?.contentLoader}
        className={cn(
          shownFrom[step],
          next && hiddenFrom[next],
          drawings[step]?.contentLoader?.className,
        )}
      >
        {drawings[step]?.children}
      </ContentLoader>
    );
  });
};
