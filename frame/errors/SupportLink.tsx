/*
 * Renders the link text as a button that toggles the support chat, or as a mailto link where no
 * chat is available. Whether the chat is open is read at the moment of the click.
 */
import { useTranslation } from "react-i18next";
import { supportChat } from "../../core/services/supportChat";
import { links } from "../../core/settings/links";

const look = "font-semibold text-primary-dark underline underline-offset-4";

/** Opens the support chat, else an e-mail to the support. */
export const SupportLink = () => {
  const { t } = useTranslation("core");
  const text = t("components.AppError.link");
  if (supportChat.isAvailable)
    return (
      <button
        type="button"
        className={look}
        onClick={() => supportChat.send(supportChat.isOpen ? "hide" : "show")}
      >
        {text}
      </button>
    );
  return (
    <a href={`mailto:${links.APP_SUPPORT_EMAIL}`} target="_blank" rel="noreferrer" className={look}>
      {text}
    </a>
  );
};
