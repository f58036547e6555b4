import { Suspense, type ReactNode } from "react";
import { cn } from "../../ui/cn";
import { PageLoader } from "../../ui/feedback/PageLoader";

interface PageContentProps {
  className?: string;
  children: ReactNode;
}

export const pageContentId = "content";

/** Takes the focus after a change of page. The frame around stays while a screen waits for its texts. */
export const MainContent = ({ className, children }: PageContentProps) => (
  <main id={pageContentId} tabIndex={-1} className={cn("shadow-none outline-none", className)}>
    <Suspense fallback={<PageLoader />}>{children}</Suspense>
  </main>
);

/** The current screen, at least as high as the window. */
export const PageContent = ({ className, children }: PageContentProps) => (
  <MainContent className={cn("flex min-h-dvh flex-col md:min-h-[calc(100dvh-4rem)]", className)}>
    {children}
  </MainContent>
);
