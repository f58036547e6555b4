import type { ReactNode } from "react";
import { cn } from "../../ui/cn";

interface PageContentProps {
  className?: string;
  children: ReactNode;
}

export const pageContentId = "content";

/** The current screen, at least as high as the window; it takes the focus after a change of page. */
export const PageContent = ({ className, children }: PageContentProps) => (
  <main
    id={pageContentId}
    tabIndex={-1}
    className={cn(
      "flex min-h-[calc(100dvh-3.5rem)] flex-col shadow-none outline-none md:min-h-[calc(100dvh-4rem)]",
      className,
    )}
  >
    {children}
  </main>
);
