import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { useGatheringAdminHistoryEventsViewQuery } from "./AdminEventCard.generated";
import { AdminEventsList } from "./AdminEventsList";

/** Events that are over or were cancelled, the latest first. */
export const AdminHistoryEventsView = () => {
  const { t } = useTranslation("gathering", { keyPrefix: "views" });
  const result = useGatheringAdminHistoryEventsViewQuery({
    variables: { take: 10, skip: 0 },
    notifyOnNetworkStatusChange: true,
  });
  return (
    <AdminEventsList
      label={t("adminDashboard.tabs.history")}
      result={result}
      empty="adminHistoryEventsView"
      emptyAction={
        <ButtonLink to="/admin/gathering/create" iconRight="ArrowRightOutline">
          {t("adminHistoryEventsView.empty.button")}
        </ButtonLink>
      }
    />
  );
};
