import { useTranslation } from "react-i18next";
import { BankAccountSection } from "./BankAccountSection";
import { kycStatusDisplay } from "./kycStatusDisplay";
import { KycStatusSection } from "./KycStatusSection";
import { useUserIdConfirmationQuery } from "./userIdConfirmation.generated";

export const UserIdConfirmation = () => {
  const { t } = useTranslation("translation", { keyPrefix: "UserIdConfirmation" });
  const { data } = useUserIdConfirmationQuery({ fetchPolicy: "cache-and-network" });
  return (
    <BankAccountSection
      title={t("title")}
      linkTo="/account/bank-account/kyc"
      chip={kycStatusDisplay(data?.viewer?.kycStatus, t).chip}
    >
      <KycStatusSection />
    </BankAccountSection>
  );
};
