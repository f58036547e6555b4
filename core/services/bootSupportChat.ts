import { env } from "../settings/env";
import { links } from "../settings/links";
import { supportChat } from "./supportChat";

/** Starts the support chat in our own colours; a company's replace them after the sign-in. */
export const bootSupportChat = () =>
  supportChat.send("boot", {
    app_id: env.APP_INTERCOM_ID,
    api_base: links.APP_CHAT_API_URL ?? "https://api-iam.eu.intercom.io",
    action_color: "#0736B0",
    background_color: "#02B6A9",
  });
