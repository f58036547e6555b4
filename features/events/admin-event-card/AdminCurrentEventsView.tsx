import { useTranslation } from "react-i18next";
import { useTracking } from "../../../core/analytics/useTracking";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { useGatheringAdminCurrentEventsViewQuery } from "./AdminEventCard.generated";
import { AdminEventsList } from "./AdminEventsList";

/** Events to come and under way. */
export const AdminCurrentEventsView = () => {
  const { t } = useTranslation("gathering", { keyPrefix: "views" });
  const { track } = useTracking();
  const result = useGatheringAdminCurrentEventsViewQuery({
    variables: { take: 10, skip: 0 },
    notifyOnNetworkStatusChange: true,
  });
  return (
    <AdminEventsList
      label={t("adminDashboard.tabs.current")}
      result={result}
      empty="adminCurrentEventsView"
      emptyAction={
        <ButtonLink
          to="/admin/gathering/create"
          onClick={() => track("a_gathering_create-gathering-button_click")}
        >
          {t("adminCurrentEventsView.empty.button")}
        </ButtonLink>
      }
    />
  );
};
