/*
 * Tells an administrator that the event isn't there, and leads back to the dashboard of events
 * from both the phone header and a button.
 */
import { useTranslation } from "react-i18next";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";

/**
 * Shared by the two ways back, so that they can't lead to different places.
 */
const list = "/admin/gathering/dashboard";

export const AdminEventNotFound = () => {
  const { t } = useTranslation("gathering", { keyPrefix: "views.adminEventIdView" });
  return (
    <>
      <title>{`${t("title")} · Plenvo`}</title>
      <MobileAppHeader backTo={list} />
      <EmptyState
        size="page"
        className="m-auto py-12"
        title={t("title")}
        message={t("message")}
        action={
          <ButtonLink to={list} iconRight="ArrowRightOutline">
            {t("buttonTitle")}
          </ButtonLink>
        }
      />
    </>
  );
};
