import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { coinImage } from "../../../ui/pictures/pictures";
import { Text } from "../../../ui/text/Text";

/** Before the first request: what requests are for. */
export const UserAdvantagesNoReimbursement = ({ refundButton }: { refundButton: ReactNode }) => {
  const { t } = useTranslation("translation", { keyPrefix: "UserAdvantagesNoReimbursement" });
  return (
    <section className="flex flex-col items-start gap-4 rounded-2xl bg-neutral-lightest p-5 md:flex-row md:items-center md:gap-6 md:p-8">
      <img src={coinImage} alt="Coin" className="size-20 max-lg:hidden" />
      <div className="flex-1">
        <Text type="heading-3" as="h2">
          {t("needReimbursements")}
        </Text>
        <Text className="mt-1 text-neutral-dark">{t("text")}</Text>
      </div>
      {refundButton}
    </section>
  );
};
