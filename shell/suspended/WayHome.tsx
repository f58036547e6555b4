import { useTranslation } from "react-i18next";

/** For a person whose account is active, again or all along. */
export const WayHome = () => {
  const { t } = useTranslation();
  return (
    <>
      {t("navigation.activeAccount.text")}{" "}
      {/* Loads the page: the whole application learns anew what is open to the person. */}
      <a href="/" className="font-semibold underline">
        {t("navigation.activeAccount.home")}
      </a>
    </>
  );
};
