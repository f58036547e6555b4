import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";
import { Urls } from "../../../core/links/legalPages";
import { cn } from "../../../ui/cn";
import { PaymentCards } from "../../../ui/pictures/pictures";
import { OutsideLink } from "../../../ui/text/OutsideLink";
import { Translation } from "../../../ui/text/Translation";

/** Where the order will be, and what can't be undone. */
export const CartPaymentInfo = ({ className }: { className?: string }) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.cart.footer" });
  return (
    <div className={cn("flex flex-col gap-3 text-caption text-neutral-medium", className)}>
      <p>
        <Translation
          i18nKey="cart.cart.footer.shippingInfo"
          components={{
            1: <Link to="/orders" className="font-semibold text-primary-dark underline" />,
          }}
        />
      </p>
      <p>
        {Urls ? (
          <>
            <Translation i18nKey="cart.cart.footer.orderInfo" />{" "}
            <OutsideLink href={Urls.termsOfUse}>{t("termsOfUse")}</OutsideLink>.
          </>
        ) : (
          <Translation i18nKey="cart.cart.footer.orderInfoAlone" />
        )}
      </p>
      <div className="flex flex-wrap items-center gap-3">
        <span>{t("paymentByCard")}</span>
        <img src={PaymentCards} alt="payment-logos" className="h-6" />
      </div>
    </div>
  );
};
