/*
 * Renders the button that opens the confirmation dialog for removing a connector. The open flag
 * lives here, so the dialog can't close itself: it calls back and this component clears the flag.
 * The deletion is left to the dialog, which gets the connector and the company unchanged.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import type { UserIntegrationConnectorHeaderConnectorFragment } from "./ConnectorScreen.generated";
import { UserIntegrationConnectorDeleteModal } from "./UserIntegrationConnectorDeleteModal";

interface UserIntegrationConnectorDeleteButtonProps {
  connector: UserIntegrationConnectorHeaderConnectorFragment;
  companyId: string;
}

export const UserIntegrationConnectorDeleteButton = ({
  connector,
  companyId,
}: UserIntegrationConnectorDeleteButtonProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorDeleteButton",
  });
  // Starts closed, so mounting the button never asks for confirmation.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button variant="stroke" color="danger" iconRight="power" onClick={() => setIsOpen(!isOpen)}>
        {t("title")}
      </Button>
      <UserIntegrationConnectorDeleteModal
        connector={connector}
        companyId={companyId}
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
};
