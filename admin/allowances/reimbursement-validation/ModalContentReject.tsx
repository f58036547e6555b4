/*
 * Sets DecisionForm up for a rejection, with the danger colour and a placeholder but no label.
 * What is written becomes the reason given to onReject.
 */
import { useTranslation } from "react-i18next";
import { DecisionForm } from "./DecisionForm";

interface ModalContentRejectProps {
  onClose: () => void;
  onReject: (reason: string) => Promise<void>;
  loading: boolean;
  disabled: boolean;
}

export const ModalContentReject = ({ onReject, ...props }: ModalContentRejectProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "ModalContentReject" });
  return (
    <DecisionForm
      destructive
      text={t("text")}
      placeholder={t("placeholder")}
      onSubmit={onReject}
      {...props}
    />
  );
};
