import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";

export const UserSubventionCardCarouselEmptyState = () => {
  const { t } = useTranslation("subvention", {
    keyPrefix: "components.userSubventionCardCarouselEmptyState",
  });
  return (
    <EmptyState
      title={t("subtitle")}
      message={t("title")}
      action={
        <ButtonLink to="/catalog" iconRight="ChevronRightOutline">
          {t("link")}
        </ButtonLink>
      }
    />
  );
};
