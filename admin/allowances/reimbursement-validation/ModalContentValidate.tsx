/*
 * Sets DecisionForm up for an approval, with a labelled field and the primary colour. What is
 * written reaches onConfirm as the comment.
 */
import { useTranslation } from "react-i18next";
import { DecisionForm } from "./DecisionForm";

interface ModalContentValidateProps {
  onClose: () => void;
  onConfirm: (comment: string) => Promise<void>;
  loading: boolean;
  disabled: boolean;
}

export const ModalContentValidate = ({ onConfirm, ...props }: ModalContentValidateProps) => {
  const { t } = useTranslation("translation", { keyPrefix: "ModalContentValidate" });
  return <DecisionForm text={t("text")} label={t("comment")} onSubmit={onConfirm} {...props} />;
};
