import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";

/** Stands for offers that a person only gets with an allowance, once it is used up. */
export const OfferAlreadyUsed = () => {
  const { t } = useTranslation("translation", { keyPrefix: "cart.emptyState" });
  return (
    <EmptyState
      size="small"
      title={t("title")}
      message={t("description")}
      imgClassName="grayscale"
      className="py-6"
      action={
        <ButtonLink to="/catalog" size="small">
          {t("action")}
        </ButtonLink>
      }
    />
  );
};
