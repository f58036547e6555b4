import { supportChat } from "../../core/services/supportChat";
import { links } from "../../core/settings/links";
import { useMountEffect } from "../../core/timing/useMountEffect";

/** Starts the support chat in our own colours; a company's replace them after the sign-in. */
export const SupportChatBoot = () => {
  useMountEffect(() =>
    supportChat.send("boot", {
      api_base: links.APP_CHAT_API_URL ?? "https://api-iam.eu.intercom.io",
      action_color: "#0736B0",
      background_color: "#02B6A9",
    }),
  );
  return null;
};
