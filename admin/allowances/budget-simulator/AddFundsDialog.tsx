/*
 * Opens a dialog that explains how to credit the company's wallet. Its content is loaded on
 * demand, with a loader in its place until it has arrived, and gets the recommended and total
 * amounts passed through. Closing the dialog and closing from within the content both end in the
 * same callback.
 */
import { Suspense } from "react";
import { useTranslation } from "react-i18next";
import { patientLazy } from "../../../core/timing/patientLazy";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { PageLoader } from "../../../ui/feedback/PageLoader";
import { Dialog } from "../../../ui/overlays/Dialog";
import { creditingTitle } from "../company-wallet-crediting/creditingTitle";

/**
 * Lazy components are expected under the key "default", so the named export is wrapped to fit.
 */
const SubventionWalletCrediting = patientLazy(async () => ({
  default: (await import("../company-wallet-crediting/SubventionWalletCrediting"))
    .SubventionWalletCrediting,
}));

interface AddFundsDialogProps {
  opened: boolean;
  onClose: () => void;
  recommendedFund: number | undefined;
  totalSubventionBudget: number;
}

/** How to put money into the wallet, for the allowance in the making. */
export const AddFundsDialog = ({ opened, onClose, ...amounts }: AddFundsDialogProps) => {
  const { t } = useTranslation("translation");
  // The title depends on the features of the selected company.
  const { features } = useSelectedCompany();
  return (
    <Dialog
      opened={opened}
      onOpenChange={onClose}
      title={t(creditingTitle(features))}
      description={t("SubventionBudgetSimulator.addFund")}
      descriptionHidden
    >
      <Suspense fallback={<PageLoader />}>
        <SubventionWalletCrediting onCloseModal={onClose} {...amounts} />
      </Suspense>
    </Dialog>
  );
};
