import type { ReactNode } from "react";
import { supportChat } from "../../core/services/supportChat";
import { links } from "../../core/settings/links";
import { OutsideLink } from "../../ui/text/OutsideLink";

const address = links.APP_SUPPORT_EMAIL;

interface SupportWordsProps {
  onPress?: () => void;
  /** A press while the chat is open closes it. */
  closesChat?: boolean;
  children?: ReactNode;
}

/** Words that open the support chat, or an e-mail where there is no chat; without either, just the words. */
export const SupportWords = ({ onPress, closesChat = false, children }: SupportWordsProps) =>
  supportChat.isAvailable ? (
    <button
      type="button"
      className="font-semibold text-primary-dark underline underline-offset-2"
      onClick={() => {
        onPress?.();
        supportChat.send(closesChat && supportChat.isOpen ? "hide" : "show");
      }}
    >
      {children}
    </button>
  ) : (
    <OutsideLink href={address && `mailto:${address}`} onClick={onPress}>
      {children}
    </OutsideLink>
  );
