/*
 * Shows the result of a declaration: the transfer delay, a warning that repeats the declared
 * amount, and the bank details to copy. All of it comes from the transfer passed in, so nothing is
 * loaded here. The details are laid out by SubventionTransferSummary, and the button only closes
 * the dialog.
 */
import { useTranslation } from "react-i18next";
import { useFormatMoney } from "../../../core/money/useFormatMoney";
import { Button } from "../../../ui/controls/Button";
import { Alert } from "../../../ui/feedback/Alert";
import { Translation } from "../../../ui/text/Translation";
import type { SubventionTransferSummaryFragment } from "./CompanyWalletCrediting.generated";
import { SubventionTransferSummary } from "./SubventionTransferSummary";
import { SubventionWalletCreditingInfos } from "./SubventionWalletCreditingInfos";

interface SubventionWalletCreditingSummaryProps {
  /**
   * The whole fragment as the declaration returned it, including the owner's name that
   * SubventionTransferSummary treats as optional.
   */
  transfer: SubventionTransferSummaryFragment;
  onCloseModal: () => void;
}

/** What the company must now do at its bank. */
export const SubventionWalletCreditingSummary = ({
  transfer,
  onCloseModal,
}: SubventionWalletCreditingSummaryProps) => {
  const { t } = useTranslation("translation");
  // The declared amount is in cents, and both the warning and the rows below format it with this
  // hook, so they read alike.
  const formatMoney = useFormatMoney();
  return (
    <div className="flex flex-col gap-4">
      <SubventionWalletCreditingInfos />
      <Alert color="warning">
        <Translation
          i18nKey="translation:SubventionWalletCreditingSummary.minimalAmount"
          values={{ formatedPrice: formatMoney(transfer.declaredDebitedFundsAmount) }}
          components={{ 2: <strong /> }}
        />
      </Alert>
      <SubventionTransferSummary transfer={transfer} />
      <Button fluid variant="stroke" color="neutral" onClick={onCloseModal}>
        {t("SubventionWalletCreditingSummary.closeWindow")}
      </Button>
    </div>
  );
};
