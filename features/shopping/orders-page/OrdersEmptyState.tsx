/*
 * Renders an empty state with a title, a text that has SupportWords set into it, and a link to the
 * catalog.
 */
import { useTranslation } from "react-i18next";
import { SupportWords } from "../../../frame/support/SupportWords";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";
import { Translation } from "../../../ui/text/Translation";

export const OrdersEmptyState = () => {
  // The prefix serves the title and the link; Translation is given its full key with the
  // namespace.
  const { t } = useTranslation("orders-v2", { keyPrefix: "components.OrdersPage.emptyState" });
  return (
    <EmptyState
      className="py-12"
      title={t("title")}
      message={
        <Translation
          i18nKey="orders-v2:components.OrdersPage.emptyState.description"
          components={{ 1: <SupportWords /> }}
        />
      }
      action={<ButtonLink to="/catalog">{t("goToCatalog")}</ButtonLink>}
    />
  );
};
