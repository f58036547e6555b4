import { useTranslation } from "react-i18next";
import { pageContentId } from "./PageContent";

/** The first stop of the Tab key: past the menus, to the screen itself. */
export const SkipLink = () => {
  const { t } = useTranslation("core");
  return (
    <a
      href={`#${pageContentId}`}
      onClick={(event) => {
        // The address keeps what it says of the screen.
        event.preventDefault();
        document.getElementById(pageContentId)?.focus();
      }}
      className="fixed top-3 left-3 z-50 -translate-y-24 rounded-full bg-neutral-darkest px-5 py-3 font-semibold text-white transition-transform focus:translate-y-0"
    >
      {t("components.skipLink.label")}
    </a>
  );
};
