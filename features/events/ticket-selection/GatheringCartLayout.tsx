/*
 * Gives the cart page its title, its headers and two areas: main for the tickets and aside for the
 * order. There are two ways back to the gathering, one in the phone header and one in the page
 * header that shows from md up. While loading, a loader takes the place of both areas, but title
 * and headers stay, so people can leave before the data is there.
 */
import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { PageColumn } from "../../../frame/layout/PageColumn";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { ProductLogo } from "../../../ui/pictures/ProductLogo";
import { Text } from "../../../ui/text/Text";

interface GatheringCartLayoutProps {
  /**
   * Used for the links back alone; the areas get their data from the caller.
   */
  gatheringId: string;
  /**
   * When true, main and aside are not rendered, even if they are passed.
   */
  loading?: boolean;
  main?: ReactNode;
  /** The order: beside the tickets, and in reach at the bottom of a phone. */
  aside?: ReactNode;
}

export const GatheringCartLayout = ({
  gatheringId,
  loading = false,
  main,
  aside,
}: GatheringCartLayoutProps) => {
  const { t } = useTranslation("gathering", { keyPrefix: "components.gatheringCartLayout" });
  // The phone header takes a finished path, so the id is encoded by hand; ButtonLink gets it as a
  // route parameter. On a phone the aside sticks above the bottom edge and covers part of main,
  // and the scroll margin of 16rem keeps elements scrolled into view from ending up beneath it. If
  // the aside grows taller, that margin has to grow too. On screens lower than 30rem it no longer
  // sticks below lg, as it would leave little room for the tickets.
  return (
    <>
      <title>{`${t("title")} · Plenvo`}</title>
      <MobileAppHeader
        title={t("title")}
        backToPrev={`/gathering/${encodeURIComponent(gatheringId)}`}
      />
      <PageColumn>
        <header className="flex flex-col items-start gap-4 max-md:hidden">
          <ProductLogo className="h-10 self-center" />
          <ButtonLink
            to="/gathering/$gatheringId"
            params={{ gatheringId }}
            variant="ghost"
            color="neutral"
            iconLeft="ArrowLeftOutline"
            className="-ml-3"
          >
            {t("backLink")}
          </ButtonLink>
          <Text type="heading-1" bold>
            {t("title")}
          </Text>
        </header>
        {loading ? (
          <PageLoader />
        ) : (
          <div className="flex flex-1 flex-col gap-6 md:flex-none lg:flex-row lg:items-start">
            <div className="flex min-w-0 flex-1 flex-col gap-6 max-md:[&_*]:[scroll-margin-bottom:16rem]">
              {main}
            </div>
            <aside className="sticky bottom-[calc(3.5rem+env(safe-area-inset-bottom))] z-20 -mx-4 rounded-t-2xl bg-white p-4 shadow-[0_-6px_20px_rgb(27_29_47/0.12)] md:static md:mx-0 [@media(height<30rem)]:static md:rounded-2xl md:border md:border-neutral-lighter md:p-6 md:shadow-none lg:sticky lg:top-24 lg:w-90 lg:shrink-0">
              {aside}
            </aside>
          </div>
        )}
      </PageColumn>
    </>
  );
};
