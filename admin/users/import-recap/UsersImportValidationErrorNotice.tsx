import { useTranslation } from "react-i18next";
import { links } from "../../../core/settings/links";

/** Why an import may have ended with an error, and what to do. */
export const UsersImportValidationErrorNotice = () => {
  const { t } = useTranslation("usersImport", { keyPrefix: "validationError" });
  const email = links.APP_ADMIN_SUPPORT_EMAIL;
  return (
    <>
      <strong className="block">{t("title")}</strong>
      {t("content")}
      {email ? (
        <a href={`mailto:${email}`} className="underline">
          {t("link")}
        </a>
      ) : (
        t("link")
      )}
    </>
  );
};
