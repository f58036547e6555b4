import { useEffect, useState } from "react";
import { ContactLine } from "./ContactLine";
import { findPhoneLink, frenchPhoneLink, type PhoneLink } from "./phoneLink";

interface ContactPhoneProps {
  phone: string;
  /** A text that is no number shows as it is, and not at all without this. */
  orText?: boolean;
}

/** A number to call. */
export const ContactPhone = ({ phone, orText = false }: ContactPhoneProps) => {
  const known = frenchPhoneLink(phone);
  const [found, setFound] = useState<PhoneLink>();
  useEffect(() => {
    let isCurrent = true;
    if (!frenchPhoneLink(phone))
      findPhoneLink(phone).then(
        (link) => isCurrent && setFound(link),
        (error: unknown) => console.warn("No phone numbers:", error),
      );
    return () => {
      isCurrent = false;
    };
  }, [phone]);
  const link = known ?? found;
  if (!link && !orText) return null;
  return <ContactLine icon="PhoneOnCallOutline" {...(link ?? { text: phone })} />;
};
