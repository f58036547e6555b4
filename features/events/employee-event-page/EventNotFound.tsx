/*
 * Fills the page with a notice that the event doesn't exist and a link to the list that the caller
 * names in backTo. It also sets the document title, which React moves into the head.
 */
import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";

/** Where the list of events is, for employees and for administrators. */
export type EventsPath = "/admin/gathering/dashboard" | "/gathering/dashboard";

export const EventNotFound = ({ backTo }: { backTo: EventsPath }) => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.gatheringEventIdView" });
  return (
    <>
      <title>{`${t("EmptyStateTitle")} · Plenvo`}</title>
      <EmptyState
        size="page"
        className="m-auto py-12"
        title={t("EmptyStateTitle")}
        message={t("EmptyStateContent")}
        action={<ButtonLink to={backTo}>{t("EmptyStateCta")}</ButtonLink>}
      />
    </>
  );
};
