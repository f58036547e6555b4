import { useTranslation } from "react-i18next";
import type { UserIntegrationConnectorProvider } from "../../../core/graphql/types.generated";
import { KitIcon } from "../../../ui/icons/KitIcon";
import plenvo from "../../../ui/pictures/assets/logo-square.svg";
import { Text } from "../../../ui/text/Text";
import { integrationProviderLogos } from "../integrations-screen/integrationProviderLogos";
import { UserIntegrationConnectorCreateButton } from "./UserIntegrationConnectorCreateButton";

interface UserIntegrationConnectorBodyProps {
  providerName: UserIntegrationConnectorProvider;
  companyId: string;
}

export const UserIntegrationConnectorBody = ({
  providerName,
  companyId,
}: UserIntegrationConnectorBodyProps) => {
  const { t } = useTranslation("userIntegration", { keyPrefix: "userIntegrationConnectorBody" });
  const provider = integrationProviderLogos(providerName);
  const names = { providerName: provider?.displayName };
  return (
    <section className="flex flex-col items-center gap-6 rounded-xl bg-neutral-lightest px-6 py-10 text-center md:py-16">
      <div className="flex items-center gap-4 text-neutral-medium">
        <img src={provider?.logo} alt="Selected SIRH company logo" className="size-16" />
        <KitIcon name="EllipsisHorizontalOutline" size={16} />
        <img src={plenvo} alt="plenvo logo" className="size-16" />
      </div>
      <div className="flex max-w-xl flex-col gap-2">
        <Text type="heading-3" as="h2">
          {t("title", names)}
        </Text>
        <Text className="text-neutral-dark">{t("description", names)}</Text>
      </div>
      <UserIntegrationConnectorCreateButton providerName={providerName} companyId={companyId} />
    </section>
  );
};
