/*
 * Fills the events page when there is nothing to show, with a title, a message and links to the
 * home page and the catalog. It holds no state of its own; the page that renders it decides when
 * it appears.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { Translation } from "../../../ui/text/Translation";

/** Nothing to join, and nothing joined so far. */
export const EventsEmptyState = () => {
  const { t } = useTranslation("gathering", {
    keyPrefix: "views.gatheringDashboardView.emptyState",
  });
  // Translation gets the whole key, namespace included, since the prefix given to the hook above
  // applies to t alone.
  return (
    <EmptyState
      className="py-12"
      title={t("title")}
      message={
        <span className="whitespace-pre-line">
          <Translation
            i18nKey="gathering:views.gatheringDashboardView.emptyState.message"
            components={{ 1: <strong /> }}
          />
        </span>
      }
      action={
        <div className="flex flex-col gap-3 md:flex-row">
          <ButtonLink to="/home" variant="stroke" color="neutral">
            {t("buttonReturnHomePage")}
          </ButtonLink>
          <ButtonLink to="/catalog" search={{}}>
            {t("buttonVisitCatalog")}
          </ButtonLink>
        </div>
      }
    />
  );
};
