import { Link } from "@tanstack/react-router";
import { useTranslation } from "react-i18next";

/** Where an order stands, for a person who has left the cart by then. */
export const OrderNotice = ({ isPlaced }: { isPlaced: boolean }) => {
  const { t } = useTranslation("translation", { keyPrefix: "cart" });
  return (
    <>
      <span>{t(isPlaced ? "paymentAccepted.title" : "cartModal.unfinished")}</span>
      <Link to={isPlaced ? "/orders" : "/cart"} className="block w-fit font-semibold underline">
        {t(isPlaced ? "paymentAccepted.button" : "paymentRefused.button")}
      </Link>
    </>
  );
};
