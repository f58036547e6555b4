import { supportChat } from "./supportChat";

/** Closes the chat when it is open, else opens it; only an opening is worth an event. */
export const toggleSupportChat = (onOpen?: () => void) => {
  if (supportChat.isOpen) return supportChat.send("hide");
  onOpen?.();
  supportChat.send("show");
};
