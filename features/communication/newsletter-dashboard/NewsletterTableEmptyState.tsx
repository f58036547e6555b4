import { useTranslation } from "react-i18next";
import { ButtonLink } from "../../../ui/controls/ButtonLink";
import { EmptyState } from "../../../ui/feedback/EmptyState";

export const NewsletterTableEmptyState = ({ mode }: { mode: "draft" | "sent" }) => {
  const { t } = useTranslation("communication", {
    keyPrefix: "components.newsletterTable.noResult",
  });
  return (
    <EmptyState
      title={t("title")}
      message={t(`description.${mode}`)}
      action={
        <ButtonLink to="/admin/relation/mail/create" fluid>
          {t("link.label")}
        </ButtonLink>
      }
      className="py-8"
    />
  );
};
