import { env, serviceKey } from "../settings/env";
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
  loadScript(`https://widget.intercom.io/widget/${appId}`);
  return waiting;
};

/** The support chat; a deployment without one does nothing here and shows no way to it. */
export const supportChat = {
  isAvailable: Boolean(appId),
  send(command: Command, ...values: unknown[]) {
    if (!appId) return;
    const chat = page.Intercom ?? loadWidget();
    chat(command, ...values);
  },
  get isOpen() {
    return isOpen;
  },
  shutdown: () => page.Intercom?.("shutdown"),
};
