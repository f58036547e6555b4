/*
 * Fills the page when a synchronisation can't be found and offers the way back to its connector,
 * both in the phone header and through a button. It needs only the connector's id from the
 * address, so it works without any loaded data.
 */
import { useTranslation } from "react-i18next";
import { MobileAppHeader } from "../../../frame/phone/MobileAppHeader";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";

interface SynchronisationNotFoundProps {
  connectorId: string;
  /** Unknown when the connector is gone too. */
  providerName: string | undefined;
}

/**
 * The empty default keeps the texts free of an unfilled placeholder when the provider is unknown.
 */
export const SynchronisationNotFound = ({
  connectorId,
  providerName = "",
}: SynchronisationNotFoundProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationSynchronisationView.errors.notFound",
  });
  return (
    <>
      <MobileAppHeader backTo={`/admin/integrations/${connectorId}`} />
      <EmptyState
        size="page"
        title={t("title")}
        message={t("description", { providerName })}
        action={
          <ButtonLink
            to="/admin/integrations/$connectorId"
            params={{ connectorId }}
            iconRight="ArrowRightOutline"
          >
            {t("button", { providerName })}
          </ButtonLink>
        }
        className="m-auto py-12"
      />
    </>
  );
};
