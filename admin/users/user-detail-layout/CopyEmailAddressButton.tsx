/*
 * Shows an email address as a button that copies it, with a tooltip telling what a press does or
 * that it worked. The outcome of the copy is the only state, and it picks the tooltip's text.
 */
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { copyText } from "../../../core/platform/copyText";
import { Tooltip } from "../../../ui/controls/Tooltip";
import { MailAddress } from "../../../ui/text/MailAddress";

/** An address that a press copies. */
export const CopyEmailAddressButton = ({ email }: { email: string }) => {
  const { t } = useTranslation("users", {
    keyPrefix: "userProfile.header.actions.copyEmailAddress",
  });
  // Set from what copyText resolves to. Entering with the mouse or leaving with the focus clears
  // it, so an old success isn't shown at the next visit.
  const [isCopied, setIsCopied] = useState(false);
  return (
    <Tooltip
      placement="top"
      label={t(isCopied ? "onSuccess" : "label")}
      opensAtPress
      className="inline-block max-w-full"
    >
      <button
        type="button"
        className="max-w-full text-left text-primary-dark underline underline-offset-2 wrap-anywhere"
        onClick={() => void copyText(email).then(setIsCopied)}
        onMouseEnter={() => setIsCopied(false)}
        onBlur={() => setIsCopied(false)}
      >
        <MailAddress>{email}</MailAddress>
      </button>
    </Tooltip>
  );
};
