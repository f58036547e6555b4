import { Suspense, useState, type ReactNode } from "react";
import { cn } from "../../ui/cn";
import { PageLoader } from "../../ui/feedback/PageLoader";
import { Skeleton } from "../../ui/skeletons/Skeleton";
import { PageTitle } from "../../ui/text/PageTitle";
import { MobileAppHeader } from "../phone/MobileAppHeader";
import { PhonePlaceContext, type PhonePlace } from "./usePhonePlace";

interface PageProps {
  /** Names the page in its heading, in the phone's header and in the browser; a skeleton until known. */
  title: string | undefined;
  /** Where the phone's header says it otherwise. */
  phoneTitle?: string;
  /** Where a phone's back button leads. */
  backTo?: string;
  /** Before the heading; phones leave it out. */
  picture?: ReactNode;
  /** Tags on the line of the heading, which is then cut to fit, that tell the state of what it names. */
  marks?: ReactNode;
  /** Buttons beside the heading; below the header on phones. */
  actions?: ReactNode;
  /** The content shows a heading of its own: this one is only read out. */
  titleHidden?: boolean;
  /** Between the heading and the content: tabs, or a line about the page. */
  introduction?: ReactNode;
  /** `wide` for lists and dashboards, `text` for forms and reading. */
  width?: "text" | "wide";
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
  width = "wide",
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
      <div
        className={cn(
          "mx-auto flex w-full min-w-0 flex-col gap-5 px-4 py-5 md:gap-6 md:px-8 md:py-8",
          // On phones, rows of cards run on to the edge of the window.
          "max-md:[--list-edge:1rem]",
          width === "wide" ? "max-w-7xl" : "max-w-3xl",
          className,
        )}
      >
        <div
          className={cn(
            "flex flex-wrap items-center justify-between gap-3",
            titleHidden && "md:sr-only",
            !actions && !marks && "max-md:hidden",
            marks && "md:flex-nowrap",
          )}
        >
          <div className="flex min-w-0 items-center gap-4">
            {picture && <div className="shrink-0 max-md:hidden">{picture}</div>}
            <div className={cn("min-w-0 max-md:hidden", marks && "*:truncate")}>
              {title ? <PageTitle title={title} /> : <Skeleton className="my-1 block h-8 w-72" />}
            </div>
            {marks && <div className="flex shrink-0 flex-wrap gap-2">{marks}</div>}
          </div>
          {actions && (
            <div className="flex shrink-0 flex-wrap gap-3 max-md:w-full max-md:*:flex-1">
              {actions}
            </div>
          )}
        </div>
        {introduction}
        {/* Tabs stay, with the focus on them, while the next one waits for its texts. */}
        <Suspense fallback={<PageLoader />}>{children}</Suspense>
      </div>
    </PhonePlaceContext>
  );
};
