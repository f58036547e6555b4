/*
 * Picks the content of the dialog by mode and connects it to the handlers. The two decision forms
 * get the progress flags crosswise: a form's own request makes it loading, and the opposite one
 * disables it.
 */
import { SubventionWalletCrediting } from "../company-wallet-crediting/SubventionWalletCrediting";
import { ModalContentNotEnoughFund } from "./ModalContentNotEnoughFund";
import { ModalContentReject } from "./ModalContentReject";
import { ModalContentValidate } from "./ModalContentValidate";
import type { ReimbursementValidationModalMode } from "./ReimbursementValidationModal";

export interface ReimbursementValidationModalContentProps {
  mode: ReimbursementValidationModalMode;
  setMode: (mode: ReimbursementValidationModalMode) => void;
  isApproving: boolean;
  isRejecting: boolean;
  onApprove: (comment: string) => Promise<void>;
  onReject: (reason: string) => Promise<void>;
  onClose: () => void;
}

export const ReimbursementValidationModalContent = ({
  mode,
  setMode,
  isApproving,
  isRejecting,
  onApprove,
  onReject,
  onClose,
}: ReimbursementValidationModalContentProps) => {
  // Each mode of the union has its case and there is no default, so a new mode needs one here as
  // well as a title in ReimbursementValidationModal.
  switch (mode) {
    case "VALIDATE":
      return (
        <ModalContentValidate
          onClose={onClose}
          onConfirm={onApprove}
          loading={isApproving}
          disabled={isRejecting}
        />
      );
    case "REJECT":
      return (
        <ModalContentReject
          onClose={onClose}
          onReject={onReject}
          loading={isRejecting}
          disabled={isApproving}
        />
      );
    case "NOT_ENOUGH_FUND":
      // Only the mode changes, so the dialog stays open and its title and content move on
      // together.
      return <ModalContentNotEnoughFund onAddFund={() => setMode("ADD_FUND")} />;
    case "ADD_FUND":
      return <SubventionWalletCrediting onCloseModal={onClose} />;
  }
};
