import { Suspense, type ReactNode } from "react";
import { cn } from "../../ui/cn";
import { keepPlace } from "./keepPlace";
import { ScreenLoader } from "./ScreenLoader";

interface PageContentProps {
  className?: string;
  children: ReactNode;
}

export const pageContentId = "content";

/** Takes the focus after a change of page. */
export const MainContent = ({ className, children }: PageContentProps) => (
  <main
    ref={keepPlace}
    id={pageContentId}
    tabIndex={-1}
    className={cn("shadow-none outline-none", className)}
  >
    {children}
  </main>
);

/** The current screen, at least as high as the window. */
export const PageContent = ({ className, children }: PageContentProps) => (
  <MainContent
    className={cn(
      "flex min-h-dvh flex-col overflow-x-clip md:min-h-[calc(100dvh-4rem)]",
      className,
    )}
  >
    {/* A screen that waits for its texts leaves the menus where they are. */}
    <Suspense fallback={<ScreenLoader />}>{children}</Suspense>
  </MainContent>
);
