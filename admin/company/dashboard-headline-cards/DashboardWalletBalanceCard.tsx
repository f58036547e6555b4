import { useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { useSelectedCompany } from "../../../shell/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Dialog } from "../../../ui/overlays/Dialog";
import { SubventionWalletCrediting } from "../../allowances/company-wallet-crediting/SubventionWalletCrediting";
import { DashboardKpi } from "./DashboardKpi";
import { HeadlineCard } from "./HeadlineCard";

/** What the company's wallet holds, in cents, and the way to add to it. */
export const DashboardWalletBalanceCard = ({
  walletBalanceValue,
}: {
  walletBalanceValue: number;
}) => {
  const { t } = useTranslation("adminDashboard", {
    keyPrefix: "components.DashboardWalletBalanceCard",
  });
  const formatMoney = useFormatMoney("EUR");
  const { features } = useSelectedCompany();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <HeadlineCard>
      <DashboardKpi
        title={t("wallet.title")}
        tooltipText={t("subventionWalletTooltip")}
        tooltipId="dashboard-wallet"
        value={formatMoney(walletBalanceValue)}
      />
      <Button fluid variant="stroke" color="neutral" onClick={() => setIsOpen(true)}>
        {t("button")}
      </Button>
      <Dialog
        opened={isOpen}
        onOpenChange={close}
        title={
          features.mangopayBankingAlias
            ? t("bankingAliasTitle")
            : t("subventionWalletNoBankingAlias")
        }
        description={t("description")}
        descriptionHidden
      >
        <SubventionWalletCrediting onCloseModal={close} />
      </Dialog>
    </HeadlineCard>
  );
};
