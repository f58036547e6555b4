/*
 * Takes the place of the approval form when the balance is short. Its one button calls onAddFund,
 * which moves the dialog on to crediting.
 */
import { useTranslation } from "react-i18next";
import { Button } from "../../../ui/controls/Button";
import { Text } from "../../../ui/text/Text";

export const ModalContentNotEnoughFund = ({ onAddFund }: { onAddFund: () => void }) => {
  const { t } = useTranslation("translation", { keyPrefix: "ModalContentNotEnoughFund" });
  return (
    <>
      <Text className="mb-6">{t("text")}</Text>
      <Button fluid onClick={onAddFund}>
        {t("addFunds")}
      </Button>
    </>
  );
};
