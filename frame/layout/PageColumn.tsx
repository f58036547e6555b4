import type { ComponentProps } from "react";
import { cn } from "../../ui/cn";
import { pageSides } from "./pageSides";

export type PageWidth = "wide" | "form" | "text";

const widths: Record<PageWidth, string> = {
  // Rows of cards run on to the window's edge: the menu takes 16rem, the column at most 80rem.
  wide: "md:[--list-edge:max(2rem,calc(50vw_-_46rem))]",
  form: "max-w-208",
  text: "max-w-180",
};

interface PageColumnProps extends ComponentProps<"div"> {
  /** `wide` for lists and dashboards, `form` for steps and settings, `text` for reading and writing. */
  width?: PageWidth | undefined;
}

/** The column that a page's content stands in. A narrower one begins at the same left edge. */
export const PageColumn = ({ width = "wide", className, ...props }: PageColumnProps) => (
  <div className={cn(pageSides, "flex grow flex-col py-5 md:py-8")}>
    <div
      className={cn(
        "flex w-full min-w-0 grow flex-col gap-5 max-md:[--list-edge:1rem] md:gap-6",
        widths[width],
        className,
      )}
      {...props}
    />
  </div>
);
