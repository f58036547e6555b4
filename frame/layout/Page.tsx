import { Suspense, useState, type ReactNode } from "react";
import { cn } from "../../ui/cn";
import { PageLoader } from "../../ui/feedback/PageLoader";
import { Skeleton } from "../../ui/skeletons/Skeleton";
import { PageTitle } from "../../ui/text/PageTitle";
import { MobileAppHeader } from "../phone/MobileAppHeader";
import { PageColumn, type PageWidth } from "./PageColumn";
import { PhonePlaceContext, type PhonePlace } from "./usePhonePlace";

interface PageProps {
  /** Names the page in its heading, in the phone's header and in the browser; a skeleton until known. */
  title: string | undefined;
  /** Where the phone's header says it otherwise. */
  phoneTitle?: string;
  /** Where a phone's back button leads. */
  backTo?: string;
  /** After the heading, which begins where all do; phones leave it out. */
  picture?: ReactNode;
  /** Tags after the heading that tell the state of what it names. */
  marks?: ReactNode;
  /** Buttons beside the heading; below the header on phones. */
  actions?: ReactNode;
  /** The content shows a heading of its own: this one is only read out. */
  titleHidden?: boolean;
  /** Between the heading and the content: tabs, or a line about the page. */
  introduction?: ReactNode;
  width?: PageWidth;
  className?: string;
  children: ReactNode;
}

/** The frame of a screen: one heading, its actions and a column of content. */
export const Page = ({
  title,
  phoneTitle = title,
  backTo,
  picture,
  marks,
  actions,
  titleHidden = false,
  introduction,
  width,
  className,
  children,
}: PageProps) => {
  const [place, setPlace] = useState<PhonePlace>();
  const back = place?.backTo ?? backTo;
  return (
    <PhonePlaceContext value={setPlace}>
      {title && <title>{`${title} · Plenvo`}</title>}
      <MobileAppHeader
        title={place?.title ?? phoneTitle}
        {...(back ? { backTo: back } : { backToPrev: true })}
      />
      <PageColumn width={width} className={className}>
        <div
          className={cn(
            "flex flex-wrap items-center justify-between gap-3",
            titleHidden && "md:sr-only",
            !actions && !marks && "max-md:hidden",
          )}
        >
          {/* A long title has lines of its own; below 16rem it leaves them to the actions, too. */}
          <div className="flex min-w-0 grow basis-64 flex-wrap items-center gap-x-4 gap-y-2 max-md:empty:hidden">
            <div className="min-w-0 max-md:hidden">
              {title ? <PageTitle title={title} /> : <Skeleton className="my-1 block h-8 w-72" />}
            </div>
            {picture && <div className="shrink-0 max-md:hidden">{picture}</div>}
            {marks && <div className="flex flex-wrap gap-2">{marks}</div>}
          </div>
          {actions && (
            <div className="flex max-w-full shrink-0 flex-wrap gap-3 max-md:w-full max-md:*:flex-1">
              {actions}
            </div>
          )}
        </div>
        {introduction}
        {/* Tabs stay, with the focus on them, while the next one waits for its texts. */}
        <Suspense fallback={<PageLoader />}>{children}</Suspense>
      </PageColumn>
    </PhonePlaceContext>
  );
};
