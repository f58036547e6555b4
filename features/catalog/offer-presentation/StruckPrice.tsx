import { useTranslation } from "react-i18next";

/** A price that no longer counts; said in words where the line through it isn't seen. */
export const StruckPrice = ({ price }: { price: string }) => {
  const { t } = useTranslation();
  return (
    <s className="text-body text-neutral-medium">
      <span className="sr-only">{t("campaignDetails.offers.offer.priceBefore")} </span>
      {price}
    </s>
  );
};
