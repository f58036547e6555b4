import { Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { capitalize } from "../../../core/texts/capitalize";
import { patientLazy } from "../../../core/timing/patientLazy";
import { Button } from "../../../ui/controls/Button";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";

const UserIntegrationConnectorCreateModal = patientLazy(async () => ({
  default: (await import("./UserIntegrationConnectorCreateModal"))
    .UserIntegrationConnectorCreateModal,
}));

interface UserIntegrationConnectorCreateButtonProps {
  providerName: UserIntegrationConnectorProvider;
  companyId: string;
}

export const UserIntegrationConnectorCreateButton = ({
  providerName,
  companyId,
}: UserIntegrationConnectorCreateButtonProps) => {
  const { t } = useTranslation("userIntegration", {
    keyPrefix: "userIntegrationConnectorCreateButton",
  });
  const name = integrationProviderLogos(providerName)?.displayName ?? capitalize(providerName);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Button onClick={() => setIsOpen(!isOpen)}>{t("button", { providerName: name })}</Button>
      <Suspense>
        <UserIntegrationConnectorCreateModal
          type={providerName}
          companyId={companyId}
          isOpen={isOpen}
          onOpenChange={setIsOpen}
        />
      </Suspense>
    </>
  );
};
