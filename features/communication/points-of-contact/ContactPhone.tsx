import { useEffect, useState } from "react";
import { ContactLine } from "./ContactLine";
import { findPhoneLink, frenchPhoneLink, type PhoneLink } from "./phoneLink";

/** A number to call; nothing for a text that is none. */
export const ContactPhone = ({ phone }: { phone: string }) => {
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
  return link && <ContactLine icon="PhoneOnCallOutline" {...link} />;
};
