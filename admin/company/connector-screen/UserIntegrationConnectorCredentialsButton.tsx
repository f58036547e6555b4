import { Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Button } from "../../../ui/controls/Button";
import type { UserIntegrationConnectorCredentialsButtonConnectorFragment } from "./ConnectorScreen.generated";

const UserIntegrationConnectorUpdateModal = patientLazy(async () => ({
  default: (await import("./UserIntegrationConnectorUpdateModal"))
    .UserIntegrationConnectorUpdateModal,
}));

interface UserIntegrationConnectorCredentialsButtonProps {
  connector: UserIntegrationConnectorCredentialsButtonConnectorFragment;
  companyId: string;
}

export const UserIntegrationConnectorCredentialsButton = ({
  connector,
  companyId,
}: UserIntegrationConnectorCredentialsButtonProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorCredentialButton",
  });
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button variant="stroke" color="neutral" iconRight="key" onClick={() => setIsOpen(!isOpen)}>
        {t("title")}
      </Button>
      <Suspense>
        <UserIntegrationConnectorUpdateModal
          connector={connector}
          companyId={companyId}
          isOpen={isOpen}
          onOpenChange={setIsOpen}
        />
      </Suspense>
    </>
  );
};
