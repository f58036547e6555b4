import { Suspense, useState } from "react";
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Button } from "../../../ui/controls/Button";
import { Loader } from "../../../ui/controls/Loader";
import { Dialog } from "../../../ui/overlays/Dialog";
import { DashboardKpi } from "./DashboardKpi";
import { HeadlineCard } from "./HeadlineCard";

const SubventionWalletCrediting = patientLazy(async () => ({
  default: (await import("../../allowances/company-wallet-crediting/SubventionWalletCrediting"))
    .SubventionWalletCrediting,
}));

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
        <Suspense fallback={<Loader className="mx-auto my-12" />}>
          <SubventionWalletCrediting onCloseModal={close} />
        </Suspense>
      </Dialog>
    </HeadlineCard>
  );
};
