import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { ButtonImage } from "../../../ui/pictures/pictures";
import { Translation } from "../../../ui/text/Translation";

export const PaymentRefusedPage = () => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.paymentRefused" });
  return (
    <>
      <title>{`${t("title")} · Plenvo`}</title>
      <EmptyState
        className="my-auto py-12"
        imgSrc={ButtonImage}
        title={t("title")}
        message={
          <Translation
            i18nKey="cart.paymentRefused.content"
            components={{ 1: <span className="mt-2 block" /> }}
          />
        }
        action={<ButtonLink to="/cart">{t("button")}</ButtonLink>}
      />
    </>
  );
};
