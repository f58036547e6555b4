import type { ReactNode } from "react";
import { supportChat } from "../../../core/services/supportChat";
import { links } from "../../../core/settings/links";
import { OutsideLink } from "../../../ui/text/OutsideLink";

interface SupportWordsProps {
  onPress?: () => void;
  children?: ReactNode;
}

/** Marked words in a text that open the support chat, or an e-mail where there is no chat. */
export const SupportWords = ({ onPress, children }: SupportWordsProps) =>
  supportChat.isAvailable ? (
    <button
      type="button"
      className="font-semibold text-primary-dark underline underline-offset-2"
      onClick={() => {
        onPress?.();
        supportChat.send("show");
      }}
    >
      {children}
    </button>
  ) : (
    <OutsideLink href={`mailto:${links.APP_SUPPORT_EMAIL}`} onClick={onPress}>
      {children}
    </OutsideLink>
  );
