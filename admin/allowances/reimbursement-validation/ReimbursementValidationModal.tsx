/*
 * Puts the content for the current mode into a dialog and titles it to match. Whether it is open
 * and in which mode is the caller's state, so closing from the dialog or from its content ends in
 * the same setIsOpen.
 */
import { useTranslation } from "react-i18next";
import { useSelectedCompany } from "../../../frame/layout/AuthenticatedLayoutContext";
import { Dialog } from "../../../ui/overlays/Dialog";
import { creditingTitle } from "../company-wallet-crediting/creditingTitle";
import {
  ReimbursementValidationModalContent,
  type ReimbursementValidationModalContentProps,
} from "./ReimbursementValidationModalContent";

/**
 * NOT_ENOUGH_FUND leads on to ADD_FUND within the open dialog; the other two ask for a decision.
 */
export type ReimbursementValidationModalMode =
  | "ADD_FUND"
  | "NOT_ENOUGH_FUND"
  | "REJECT"
  | "VALIDATE";

/**
 * The modal makes onClose itself from setIsOpen, so callers don't pass it.
 */
interface ReimbursementValidationModalProps extends Omit<
  ReimbursementValidationModalContentProps,
  "onClose"
> {
  isOpen: boolean;
  setIsOpen: (isOpen: boolean) => void;
}

export const ReimbursementValidationModal = ({
  isOpen,
  setIsOpen,
  ...content
}: ReimbursementValidationModalProps) => {
  const { t } = useTranslation("translation");
  const { features } = useSelectedCompany();
  const titles = {
    VALIDATE: "ModalContentValidate.title",
    NOT_ENOUGH_FUND: "ModalContentNotEnoughFund.title",
    ADD_FUND: creditingTitle(features),
    REJECT: "ModalContentReject.title",
  };
  // The title also serves as the hidden description, which gives screen readers one without
  // repeating it on screen.
  const title = t(titles[content.mode]);
  return (
    <Dialog
      opened={isOpen}
      onOpenChange={setIsOpen}
      title={title}
      description={title}
      descriptionHidden
    >
      <ReimbursementValidationModalContent {...content} onClose={() => setIsOpen(false)} />
    </Dialog>
  );
};
