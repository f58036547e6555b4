import { writeEmail } from "../links/writeEmail";
import { env } from "../settings/env";
import { serviceKey } from "../settings/serviceKey";
import { links } from "../settings/links";
import { loadScript } from "./loadScript";

type Command =
  | "boot"
  | "update"
  | "shutdown"
  | "show"
  | "hide"
  | "onShow"
  | "onHide"
  | "showNewMessage"
  | "showSpace";
type Chat = ((command: Command, ...values: unknown[]) => void) & { q?: unknown[] };

const page = window as Window & { Intercom?: Chat };
const appId = serviceKey(env.APP_INTERCOM_ID);

let isOpen = false;
let isRefused = false;

/** Commands wait in the list that the widget reads when it arrives. */
const loadWidget = (): Chat => {
  const waiting: Chat = Object.assign(
    (...command: Parameters<Chat>) => void waiting.q?.push(command),
    { q: [] },
  );
  page.Intercom = waiting;
  waiting("onShow", () => {
    isOpen = true;
  });
  waiting("onHide", () => {
    isOpen = false;
  });
  loadScript(`https://widget.intercom.io/widget/${appId}`).onerror = () => {
    isRefused = true;
  };
  return waiting;
};

/**
 * The support chat; a deployment without one does nothing here and shows no way to it. Whoever opens
 * a chat that their browser refused writes an e-mail instead.
 */
export const supportChat = {
  isAvailable: Boolean(appId),
  send(command: Command, ...values: unknown[]) {
    if (!appId) return;
    const chat = page.Intercom ?? loadWidget();
    if (isRefused && command === "show" && links.APP_SUPPORT_EMAIL)
      writeEmail(links.APP_SUPPORT_EMAIL);
    else chat(command, ...values);
  },
  get isOpen() {
    return isOpen;
  },
  shutdown: () => page.Intercom?.("shutdown"),
};
